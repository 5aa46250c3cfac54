using InGame;
using PvCommon.Randoms;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Finds things of all kinds in its pockets and tinkers with them between its other deeds.</summary>
internal sealed class BusyBot(MainSystem sys, int seed)
{
    private readonly XorshiftRandom _random = new((uint)seed);
    private readonly Bot _bot = new(sys, seed);

    public int Turns { get; private set; }

    /// <summary>Chooses what to do, whenever the run waits for it.</summary>
    public void Act()
    {
        if (sys.GameState != GameState.WaitInput)
        {
            return;
        }

        Turns++;
        CheckFloor();
        sys.Player.HealHp(sys.Player.MaxHp);
        FindSomething();
        if (_random.Next(2) == 0)
        {
            Tinkering.DoSomething(sys, _random);
        }

        _bot.Act();
    }

    private void FindSomething()
    {
        var master = sys.Masters.Items.ToArray().Choose(_random);
        sys.Player.AddItem(DungeonItemFactory.Create(master, null, _random, sys.DungeonItemIdentificationFlags));
    }

    /// <summary>Everybody has cells of his own, on open ground, and hit points within their limits.</summary>
    private void CheckFloor()
    {
        var player = sys.Player;
        var taken = new HashSet<Loc>();
        foreach (var character in sys.GetEnemies().Append<CharacterBase>(player))
        {
            if (!Array.TrueForAll(character.Locs, loc => sys.Floor.IsNotWallCell(loc) && taken.Add(loc)))
            {
                throw new InvalidOperationException($"{character.Name} stands in a wall or on somebody else at {character.Loc}.");
            }

            if (character.Hp < 1 || (character == player && character.Hp > character.MaxHp))
            {
                throw new InvalidOperationException($"{character.Name} has {character.Hp} of {character.MaxHp} HP.");
            }
        }
    }
}
