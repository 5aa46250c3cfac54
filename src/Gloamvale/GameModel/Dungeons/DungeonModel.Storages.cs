using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

public sealed partial class DungeonModel
{
    public DungeonInterruptionStorage DungeonInterruptionStorage => field ??= new(Parent.GameStorage, Parent.Serializer, Parent.Cipher);

    public DungeonReplayInterruptionStorage DungeonReplayInterruptionStorage => field ??= new(Parent.GameStorage, Parent.Serializer, Parent.Cipher);

    public DungeonResultStorage DungeonResultStorage => field ??= new(Parent.GameStorage, Parent.Serializer, Parent.Cipher);

    public DungeonReplayStorage DungeonReplayStorage => field ??= new(Parent.GameStorage, Parent.Serializer, Parent.Cipher);

    public RankingStorage RankingStorage =>
        field ??= new(() => Masters, Parent.GameStorage, Parent.Serializer, Parent.Cipher, DungeonReplayStorage);
}
