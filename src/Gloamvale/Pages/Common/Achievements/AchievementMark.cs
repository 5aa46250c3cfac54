using System.Numerics;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>A medal that is dark until it is earned, and then drops into its place.</summary>
internal sealed class AchievementMark : QuarnBehaviour
{
    public const float Size = 48;

    private const float DropSeconds = 0.25f;
    private const float DropScale = 2.4f;

    private static readonly Color Dark = new(0.25f, 0.27f, 0.4f, 0.7f);

    private readonly Image _image = new() { PreservesAspect = true, Color = Dark, ReceivesPointer = false };
    private float? _dropTime;

    /// <summary>Adds a mark to a layout.</summary>
    public static AchievementMark Add(QuarnObject parent, bool isEarned = false)
    {
        var mark = parent.AddChild("Mark", new RectTransform(), new AchievementMark());
        mark.Object.AddComponent(new LayoutElement { Width = new LayoutSize(Size), Height = new LayoutSize(Size) });
        if (isEarned)
        {
            mark.Light();
        }

        return mark;
    }

    public void Light() => _image.Color = Color.White;

    public void Drop()
    {
        Light();
        _dropTime = 0;
    }

    protected override void Awake()
    {
        _image.Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_medal");
        Object.AddChild("Medal", RectTransform.Fill(new Edges(-4)), _image);
    }

    protected override void Update()
    {
        if (_dropTime is { } time)
        {
            var share = MathF.Min(1, time / DropSeconds);
            _image.Transform.LocalScale = new Vector3(DropScale + (1 - DropScale) * share * share);
            _image.Color = Color.White.WithAlpha(share);
            _dropTime = share < 1 ? time + Time.DeltaTime : null;
        }
    }
}
