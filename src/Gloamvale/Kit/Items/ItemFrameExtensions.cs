namespace Pelvane.Gloamvale.UI;

/// <summary>Adds the pictures of items to windows and rows.</summary>
public static class ItemFrameExtensions
{
    extension(DialogFrame frame)
    {
        /// <summary>Adds the picture of an item over the window's upper edge, with a golden mark for what is worn.</summary>
        public ItemThumbnailContent AddThumbnail()
        {
            var slot = frame.Medallion.Object;
            slot.GetComponent<Image>()!.Color = Color.Clear;
            var mark = slot.AddChild("Equipped", RectTransform.At(Alignment.UpperRight, 36, 34, 12, 8), new Panel { Color = Palette.Gold, LineColor = Palette.Outline, Radius = 8 });
            mark.Object.AddChild("Text", RectTransform.Fill(), new Text { Content = "E", FontSize = 22, IsBold = true, Color = Palette.Outline, Alignment = Alignment.MiddleCenter });
            return slot.AddComponent(new ItemThumbnailContent(slot, mark.Object));
        }
    }

    extension(RowFrame row)
    {
        /// <summary>Adds the picture of an item at the left end, and a golden mark at the right one for what is worn.</summary>
        public ItemThumbnailContent AddThumbnail()
        {
            var mark = row.AddBadge("E").Object.Parent!;
            return row.Slot.AddComponent(new ItemThumbnailContent(row.Slot, mark));
        }
    }
}
