namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>With what a monkey's life begins.</summary>
internal enum Upbringing
{
    /// <summary>An empty folder.</summary>
    Newcomer,

    /// <summary>Every dungeon and hero is open and the purse is full, but all rewards are still to be won.</summary>
    Heir,

    /// <summary>Everything is won, and the storehouse is almost full.</summary>
    Veteran,
}
