using Pelvane.Gloamvale.Game;

using PvCommon.Storage;

namespace Pelvane.Gloamvale.Pages;

/// <summary>What whoever starts the game tells it.</summary>
/// <param name="DataFolder">Where the player's files are kept.</param>
public sealed record LaunchOptions(string DataFolder)
{
    /// <summary>From what new runs grow; without it, from the time.</summary>
    public int? Seed { get; init; }

    /// <summary>Whether the development overlay is there, and runs offer the workbench.</summary>
    public bool IsDeveloping { get; init; }

    /// <summary>Who knows the time; without another one, the public time servers.</summary>
    public TimeService? TimeService { get; init; }

    /// <summary>Puts something between the game and its data folder, such as a test that watches the disk.</summary>
    public Func<IStorage, IStorage>? WrapStorage { get; init; }
}
