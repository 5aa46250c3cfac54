using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonSalvagedItemContent(RowFrame frame) : ItemContent<DungeonSalvagedItemContentModel>(frame);
