/*
 * Creates each storage on first use and keeps it for later calls, all on the parent's game
 * storage; the ranking storage also shares the replay storage and reads Masters through a
 * delegate.
 */
using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

public sealed partial class DungeonModel
{
    public DungeonInterruptionStorage DungeonInterruptionStorage => field ??= new(Parent.GameStorage);

    public DungeonReplayInterruptionStorage DungeonReplayInterruptionStorage => field ??= new(Parent.GameStorage);

    public DungeonResultStorage DungeonResultStorage => field ??= new(Parent.GameStorage);

    public DungeonReplayStorage DungeonReplayStorage => field ??= new(Parent.GameStorage);

    public RankingStorage RankingStorage =>
        field ??= new(() => Masters, Parent.GameStorage, DungeonReplayStorage);
}
