using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.UI;

/// <summary>A small box that the player ticks.</summary>
internal static class TickBox
{
    private const float Size = 44;

    /// <summary>Adds a box to a layout.</summary>
    /// <param name="area">Becomes the toggle, so that a click beside the box counts too.</param>
    public static CommonToggle AddTo(QuarnObject area)
    {
        area.AddComponent(new Image { Color = Color.Clear });
        var box = area.AddSquare("Box", Size, new Panel { Color = Palette.Ink, LineColor = Palette.Line, LineWidth = 3, Radius = 8 });
        var tick = box.Object.AddChild("Tick", RectTransform.Fill(new Edges(-4)), new Image
        {
            Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_check"),
            PreservesAspect = true,
            ReceivesPointer = false,
        });

        // The tick is hidden, not faded: a row that tints itself would bring it back.
        tick.Object.ActiveSelf = false;
        area.AddComponent(new Toggle { TargetGraphic = box }).ValueChanged += isOn => tick.Object.ActiveSelf = isOn;
        return area.AddComponent(new CommonToggle { Sound = SoundEffects.SystemSelect });
    }
}
