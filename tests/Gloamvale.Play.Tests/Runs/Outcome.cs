using InGame;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>All that two plays of the same run must agree on.</summary>
internal sealed record Outcome(string Random, int Floor, int Turn, Loc Loc, int Hp, string Bag)
{
    public static Outcome Of(MainSystem sys)
    {
        var state = new byte[sys.Random.StateLength];
        sys.Random.SaveState(state, 0);
        return new Outcome(
            Convert.ToHexString(state),
            sys.FloorNumber,
            sys.FloorTurnCount,
            sys.Player.Loc,
            sys.Player.Hp,
            string.Join(", ", sys.Player.Items.Concat(sys.Player.Crystals).Select(item => $"{item.Id} {item.TrueName}")));
    }
}
