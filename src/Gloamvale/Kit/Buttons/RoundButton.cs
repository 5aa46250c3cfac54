using System.Numerics;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>A button that stands on a page's picture: an icon in a ring, with its name below.</summary>
public static class RoundButton
{
    private const float Size = 92;
    private const float LabelHeight = 36;

    /// <param name="page">Carries the button.</param>
    /// <param name="corner">From where the offset counts.</param>
    /// <param name="offset">In units, upward and to the right.</param>
    /// <param name="icon">The name of a picture of the interface.</param>
    /// <param name="label">What it says.</param>
    /// <param name="key">What else presses it.</param>
    /// <param name="clicked">What it does.</param>
    public static CommonButton Add(QuarnObject page, Alignment corner, Vector2 offset, string icon, string label, GamePad.ButtonType key, Action clicked)
    {
        var button = page.AddChild(icon, RectTransform.At(corner, Size + 24, Size + LabelHeight, offset.X, offset.Y), new Image { Color = Color.Clear }).Object;
        var ring = button.AddChild("Ring", RectTransform.At(Alignment.UpperCenter, Size, Size), new Image { Sprite = Load("round") });
        ring.Object.AddChild("Icon", RectTransform.Fill(new Edges(16)), new Image { Sprite = Load(icon), PreservesAspect = true });
        button.AddChild("Label", RectTransform.At(Alignment.LowerCenter, Size + 56, LabelHeight), new Text
        {
            Content = label,
            FontSize = 24,
            IsBold = true,
            MostLines = 1,
            Alignment = Alignment.MiddleCenter,
            Outline = new Outline(Palette.Outline, 3),
        });
        button.AddComponent(new Button { TintsWhole = true });
        var view = button.AddComponent(new CommonButton());
        view.Bind(key, clicked);

        // The sign of the key stands on the ring's upper edge, in front of it.
        var sign = new QuarnObject("Sign", RectTransform.At(Alignment.UpperCenter, 0, 38, 0, 26), button);
        sign.AddComponent(new HorizontalLayoutGroup { FitsWidth = true });
        GamePadController.ShowIcon(new GamePad.MenuButton(key), sign, ignoreLayout: false);
        return view;

        static Sprite Load(string name) => AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}");
    }
}
