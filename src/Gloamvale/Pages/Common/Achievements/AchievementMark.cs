using System.Numerics;

namespace Pelvane.Gloamvale.UI;

/// <summary>A trophy that is dark until it is earned, and then drops into its place.</summary>
internal sealed class AchievementMark : QuarnBehaviour
{
    public const float Size = 48;

    private const float DropSeconds = 0.25f;
    private const float DropScale = 2.4f;

    private static readonly Color Dark = new(0.5f, 0.62f, 3f, 0.7f);

    private readonly Image _image = new() { PreservesAspect = true, ReceivesPointer = false };
    private float? _dropTime;

    /// <summary>Adds a mark to a layout.</summary>
    public static AchievementMark Add(QuarnObject parent, bool isEarned = false, float size = Size)
    {
        var mark = parent.AddChild("Mark", new RectTransform(), new AchievementMark());
        mark.Object.AddComponent(new LayoutElement { Width = new LayoutSize(size), Height = new LayoutSize(size) });
        mark.Set(isEarned);
        return mark;
    }

    /// <param name="isEarned">Whether it is lit.</param>
    /// <param name="isRainbow">Whether it has the colours of a dungeon with nothing left to do.</param>
    public void Set(bool isEarned, bool isRainbow = false)
    {
        _image.Sprite = AssetBundleAssetLoader.Load<Sprite>(isRainbow ? "Images/UI/icon_trophy_rainbow" : "Images/UI/icon_trophy");
        _image.Color = isEarned ? Color.White : Dark;
    }

    public void Drop()
    {
        Set(isEarned: true);
        _dropTime = 0;
    }

    protected override void Awake() => Object.AddChild("Trophy", RectTransform.Fill(new Edges(-4)), _image);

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
