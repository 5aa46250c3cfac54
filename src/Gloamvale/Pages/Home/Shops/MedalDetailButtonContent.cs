using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A medal that sways until the player takes it. Then it flies off and leaves a tick.</summary>
public sealed class MedalDetailButtonContent : CommonButton<MedalDetailButtonContentModel>
{
    /// <summary>Five of them fill a window.</summary>
    public static readonly Vector2 Size = new(108, 148);

    private const float FlightSeconds = 0.5f;
    private const float IconSize = 80;
    private const float SwayRadians = 0.16f;
    private const float SwaysPerSecond = 0.5f;

    private readonly Image _medal;

    /// <summary>The medals don't sway in step.</summary>
    private readonly float _offset = CosmeticRandom.Shared.NextSingle();

    /// <summary>0 while the medal hangs there, 1 when it is gone.</summary>
    private float _flight;

    private MedalDetailButtonContent(QuarnObject cell)
    {
        var tick = AddIcon(cell, AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_check"));
        _medal = AddIcon(cell, Currency.Medal.LoadIcon());
        var label = cell.AddChild("Label", RectTransform.At(Alignment.LowerCenter, Size.X - 8, 40, 0, 6), new Text
        {
            Content = TermDefinition.MedalDetailButtonContent.Watch,
            FontSize = 24,
            IsBold = true,
            MostLines = 1,
            Alignment = Alignment.MiddleCenter,
        });
        Show(() => Model, model => _flight = model.IsWatched ? 1 : 0);
        Show(() => Model.IsWatched, isWatched =>
        {
            tick.Object.ActiveSelf = isWatched;
            label.Object.ActiveSelf = !isWatched;
            cell.GetComponent<Button>()!.Interactable = !isWatched;
        });
    }

    public static Template Template { get; } = Template.For(nameof(MedalDetailButtonContent), static () =>
    {
        var cell = new QuarnObject(nameof(MedalDetailButtonContent), new RectTransform());
        cell.AddComponent(new Panel { Color = Palette.Raised, LineColor = Palette.Line, Radius = 12 });
        cell.AddComponent(new Button());
        return cell.AddComponent(new MedalDetailButtonContent(cell));
    });

    protected override void LateUpdate()
    {
        if (DataContext is MedalDetailButtonContentModel { IsWatched: true })
        {
            _flight = MathF.Min(1, _flight + Time.DeltaTime / FlightSeconds);
        }

        var sway = MathF.Sin(((float)Time.GameTime * SwaysPerSecond + _offset) * MathF.Tau) * SwayRadians;
        _medal.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, sway);
        _medal.Transform.LocalScale = new Vector3(1 + MathF.Sqrt(_flight) * 0.6f);
        _medal.Color = Color.White.WithAlpha(1 - _flight * _flight);
    }

    private static Image AddIcon(QuarnObject cell, Sprite? sprite) => cell.AddChild(
        "Icon", RectTransform.At(Alignment.MiddleCenter, IconSize, IconSize, 0, 16), new Image { Sprite = sprite, PreservesAspect = true, ReceivesPointer = false });
}
