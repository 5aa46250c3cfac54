/*
 * A lantern is identified by its number alone, so a new price keeps its identity.
 */
using PvCommon.Inventories;

namespace Gloamvale.Play.Tests.Navigation;

public sealed record Lantern(int Number, int Price) : IIdentifiable
{
    public Identity Id => new(Number);

    public string Name => $"Lantern {Number}";
}
