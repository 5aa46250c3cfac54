using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An offer of tickets.</summary>
[Record(Dependent = true)]
public sealed partial class ExpeditionTicketMaster
{
    [Field(0), RefersTo(typeof(ProductMaster))] public int ExpeditionTicketProductMasterId { get; set; }

    /// <summary>How many tickets it gives.</summary>
    [Field(1)] public int Value { get; set; }

    [Field(2)] public string? SalesCopy { get; set; }
}
