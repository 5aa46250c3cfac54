/*
 * Draws an item's picture in a slot and switches its three marks on and off. The constructor
 * builds the picture and two round corner marks, while the caller supplies the equipped mark,
 * whose place differs between windows and rows. Bindings to the model then drive the icon and each
 * mark separately.
 */
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>The small picture of an item, with marks for what is worn, cursed or unknown.</summary>
public sealed class ItemThumbnailContent : CommonTangibleView, IDataContextType
{
    private readonly QuarnObject _equipped;
    private readonly QuarnObject _cursed;
    private readonly QuarnObject _unidentified;

    /// <param name="slot">Takes the picture.</param>
    /// <param name="equippedMark">Is shown while the item is worn.</param>
    internal ItemThumbnailContent(QuarnObject slot, QuarnObject equippedMark)
    {
        // Added before the corner marks, so that they are drawn over it.
        var picture = slot.AddChild("Picture", RectTransform.Fill(new Edges(6)), new Image { PreservesAspect = true, ReceivesPointer = false });
        _equipped = equippedMark;
        _cursed = AddMark(slot, "×", Color.FromRgb(0xBB55FF), Alignment.LowerLeft);
        _unidentified = AddMark(slot, "?", Color.FromRgb(0x66FF66), Alignment.LowerRight);
        // Takes the whole model, because the icon depends on category, image and IsUnidentified
        // together; the overload for thumbnails also sets the scale.
        Show(() => Model, picture.SetItemIcon);
        Show(() => Model.IsEquipped, SetIsEquipped);
        Show(() => Model.IsCursed, SetIsCursed);
        Show(() => Model.IsUnidentified, SetIsUnidentified);
    }

    public Type DataContextType => typeof(ItemThumbnailContentModel);

    private ItemThumbnailContentModel Model => (ItemThumbnailContentModel)DataContext!;

    /// <summary>
    /// Hides the mark's whole object, so its text goes with the panel.
    /// </summary>
    public void SetIsEquipped(bool value) => _equipped.ActiveSelf = value;

    public void SetIsCursed(bool value) => _cursed.ActiveSelf = value;

    public void SetIsUnidentified(bool value) => _unidentified.ActiveSelf = value;

    private static QuarnObject AddMark(QuarnObject slot, string sign, Color color, Alignment corner)
    {
        const float Size = 26;
        // A radius of half the size, 13 of 26, makes the square panel a circle.
        var mark = slot.AddChild("Mark", RectTransform.At(corner, Size, Size), new Panel { Color = Palette.Ink, LineColor = color, Radius = Size / 2, ReceivesPointer = false });
        mark.Object.AddChild("Sign", RectTransform.Fill(), new Text
        {
            Content = sign,
            FontSize = 20,
            IsBold = true,
            Color = color,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        return mark.Object;
    }
}
