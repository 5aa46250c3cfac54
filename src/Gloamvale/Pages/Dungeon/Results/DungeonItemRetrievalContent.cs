using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Dungeon;

public sealed class DungeonItemRetrievalContent(RowFrame frame) : ItemContent<DungeonItemRetrievalContentModel>(frame);
