/*
 * Describes a lantern whose number gives both identity and name.
 */
using PvCommon.Inventories;

namespace Quarn.Desktop.Tests.Pages;

public sealed record Lantern(int Number, int Price) : IIdentifiable
{
    public Identity Id => new(Number);

    public string Name => $"Lantern {Number}";
}
