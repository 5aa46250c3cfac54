namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An offer of tickets.</summary>
public sealed record TicketShopContentModel(ExpeditionTicketMaster Master);
