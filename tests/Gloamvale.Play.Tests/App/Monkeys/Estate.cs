using System.Collections.Immutable;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>All that a player owns at one instant.</summary>
/// <param name="Home">What is at home.</param>
/// <param name="Carried">What the hero carries; null while he is at home.</param>
/// <param name="Paid">The deals that have been made and can't be made again.</param>
internal sealed record Estate(Possessions Home, Possessions? Carried, ImmutableHashSet<string> Paid)
{
    public bool IsSameAs(Estate other) => Home.IsSameAs(other.Home) && (Carried is null ? other.Carried is null : other.Carried?.IsSameAs(Carried) is true);

    public string Describe(Estate other) =>
        $"at home {Home.Minus(other.Home)} more, {(Carried is null ? "no run" : "on the run")} {(Carried ?? new()).Minus(other.Carried ?? new())} more";
}
