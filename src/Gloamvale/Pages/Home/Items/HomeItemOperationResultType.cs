namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What the player wants to do with an item at home.</summary>
public enum HomeItemOperationResultType
{
    Close = 0,

    /// <summary>Also for taking it off.</summary>
    Equip = 1,
    Sell = 2,
    Move = 3,
}
