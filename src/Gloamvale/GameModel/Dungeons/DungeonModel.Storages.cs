using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

public sealed partial class DungeonModel
{
    public DungeonInterruptionStorage DungeonInterruptionStorage => field ??= new(Parent.GameSaves);

    public DungeonReplayInterruptionStorage DungeonReplayInterruptionStorage => field ??= new(Parent.GameSaves);

    public DungeonResultStorage DungeonResultStorage => field ??= new(Parent.GameSaves);

    public DungeonReplayStorage DungeonReplayStorage => field ??= new(Parent.GameSaves);

    public RankingStorage RankingStorage =>
        field ??= new(() => Masters, Parent.GameSaves, DungeonReplayStorage);
}
