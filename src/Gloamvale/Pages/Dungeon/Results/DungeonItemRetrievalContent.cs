/*
 * Shows an item that may still be saved, through ItemContent's row.
 */
namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonItemRetrievalContent(RowFrame frame) : ItemContent<DungeonItemRetrievalContentModel>(frame);
