namespace InGame;

/// <summary>What the player does with one item.</summary>
public enum ItemActionType
{
    Close = 0,
    Use = 1,
    Throw = 2,
    Put = 3,
    Take = 4,
    Exchange = 5,
    Identify = 6,
}
