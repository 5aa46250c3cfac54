/*
 * Shows an item that came home, through ItemContent's row.
 */
namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonSalvagedItemContent(RowFrame frame) : ItemContent<DungeonSalvagedItemContentModel>(frame);
