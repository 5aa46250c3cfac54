namespace Pelvane.Gloamvale.UI;

/// <summary>What the player pays with.</summary>
public enum Currency
{
    Gold,
    Medal,
    Ticket,
}
