using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The land to which an expedition leads, in a frame as wide as a window.</summary>
internal static class ExpeditionPicture
{
    /// <summary>What the picture measures at the width of a window; a lower frame cuts its sky and ground.</summary>
    private const float FullHeight = 296;

    /// <summary>Makes an object such a frame.</summary>
    public static Image Fill(QuarnObject frame, float height)
    {
        frame.AddComponent(new Panel { Color = Palette.Ink, LineWidth = 0, Radius = 12 });
        frame.AddComponent(new LayoutElement { Height = new LayoutSize(height) });
        var window = frame.AddChild("Window", RectTransform.Fill(new Edges(4)), new Mask()).Object;
        var overhang = (FullHeight - height) / 2;
        var land = window.AddChild("Land", RectTransform.Fill(new Edges(0, 0, -overhang, -overhang)), new Image { ReceivesPointer = false });

        // The line covers the picture's sharp corners.
        frame.AddChild("Line", RectTransform.Fill(), new Panel { Color = Color.Clear, LineColor = Palette.Line, LineWidth = 5, Radius = 12, ReceivesPointer = false });
        return land;
    }

    /// <summary>Shows a land in the evening, or by day once the story has ended.</summary>
    public static void ShowLand(this IComposite view, Image land, int imageId) =>
        land.SetExpeditionImage(imageId, view.GetDataBagValue<DialogModelFactory>()?.Game.HomeModel.IsDay is true);

    /// <summary>Adds such a frame below what a window has.</summary>
    public static Image Add(QuarnObject body, float height) => Fill(new QuarnObject("Picture", new RectTransform(), body), height);
}
