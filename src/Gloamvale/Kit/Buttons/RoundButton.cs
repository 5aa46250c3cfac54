using System.Numerics;
using System.Reactive.Disposables;

namespace Pelvane.Gloamvale.UI;

/// <summary>A button that stands on a page's picture: an icon in a ring, with its name below.</summary>
public static class RoundButton
{
    private const float IconShare = 0.76f;

    /// <param name="page">Carries the button.</param>
    /// <param name="name">Of its object.</param>
    /// <param name="place">Of the ring, which is as high as it is wide.</param>
    /// <param name="icon">The name of a picture of the interface; null while there is none.</param>
    /// <param name="label">What stands below it, if anything.</param>
    public static CommonButton Add(QuarnObject page, string name, RectTransform place, string? icon, string? label = null)
    {
        var size = place.SizeDelta.X;
        var ring = page.AddChild(name, place, new Panel
        {
            Color = Palette.Panel,
            Gradient = new Gradient(new Color(1.45f, 1.45f, 1.5f), Color.White),
            LineColor = Palette.Line,
            LineWidth = 4,
            Radius = size / 2,
            Shadow = new Shadow(Palette.Outline.WithAlpha(0.6f), new Vector2(0, -4)),
        }).Object;
        ring.AddChild("Icon", RectTransform.At(Alignment.MiddleCenter, size * IconShare, size * IconShare), new Image
        {
            Sprite = icon is null ? null : AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{icon}"),
            PreservesAspect = true,
        });
        if (label is not null)
        {
            AddLabel(ring, RectTransform.At(Alignment.LowerCenter, size * 1.3f + 2, 34, 0, -36), label);
        }

        ring.AddComponent(new Button { TintsWhole = true, IsNavigable = false });
        return ring.AddComponent(new CommonButton());
    }

    /// <summary>A button's name, outlined so that it can be read on any picture.</summary>
    public static Text AddLabel(QuarnObject parent, RectTransform place, string label) => parent.AddChild("Label", place, new Text
    {
        Content = label,
        FontSize = 22,
        IsBold = true,
        MostLines = 1,
        Alignment = Alignment.MiddleCenter,
        Outline = new Outline(Palette.Outline, 3),
    });

    /// <summary>Gives a small button its key. At its full size the key's sign would hide the picture.</summary>
    public static void BindSmall(this GamePadController gamePad, GamePad.ButtonType key, CommonButton button, CompositeDisposable disposables, Action pressed)
    {
        gamePad.ClickButtonDown(key, button, disposables, pressed, ignoreLayout: true);
        GamePadController.GetGamePadGuideView(button.Object)?.Transform.LocalScale = new Vector3(0.72f);
    }
}
