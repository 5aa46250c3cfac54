/*
 * Describes a product by fields read from its table, and by links to the rows that refer to it.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Something that can be bought. The repository tells it which row sells it.</summary>
[Record(Key = nameof(Id))]
public sealed partial class ProductMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string Name { get; set; }

    [Field(2)] public Price? Price { get; set; }

    [Field(3)] private int ReservedNumber { get; set; }

    [Field(4)] private PlatformId[]? ReservedIds { get; set; }

    [Field(5)] public string? Description { get; set; }

    [Field(6)] public string? Memo { get; set; }

    /// <summary>
    /// Has no field number, as the two links below, so it isn't read with the row. It stays null
    /// until code in this assembly sets it.
    /// </summary>
    public ShopMasterMedal? ShopMaster { get; internal set; }

    public GameSettingMasterStorehouse? GameSettingMasterStorehouse { get; internal set; }

    public ExpeditionTicketMaster? ExpeditionTicketMaster { get; internal set; }
}
