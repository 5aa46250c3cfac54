namespace InGame;

/// <summary>One choice of the player, as a replay repeats it. What the arguments mean depends on the type.</summary>
public record struct PlayerActRecord(PlayerActType Type, Dir Dir, int Arg1 = 0, int Arg2 = 0, bool ItemSorted = false)
{
    /// <summary>What an act gives that was no choice of the player.</summary>
    public static PlayerActRecord Discard => new(PlayerActType.Discard, Dir.S);

    /// <summary>Whether the bag was sorted in the turn of the act; a replay then sorts it too.</summary>
    public void SetItemSorted(bool itemSorted) => ItemSorted = itemSorted;
}
