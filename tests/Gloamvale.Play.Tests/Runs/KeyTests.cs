using InGame;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Keys pressed with the untidy timing of real fingers.</summary>
public sealed class KeyTests : IDisposable
{
    private static readonly Loc Start = new(3, 3);

    private readonly Arena _arena = new();
    private readonly HeadlessPlayer _player;

    public KeyTests()
    {
        _arena.Prepare(Start);
        _player = new HeadlessPlayer(_arena.Loop);
    }

    public void Dispose() => _arena.Dispose();

    /// <summary>A script holds (+) and lets go (-) keys; a number is so many frames.</summary>
    [Theory]
    [InlineData("+Shift 5 +Up 5 -Up 20 -Shift", Dir.N, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 5 -Shift 20 -Up", Dir.N, 0, 0, 0)]
    [InlineData("+Shift +Left 5 -Left -Shift", Dir.W, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 2 +Left 8 -Up 3 -Left 5 -Shift", Dir.NW, 0, 0, 0)]
    [InlineData("+Shift 5 +Up 5 -Up 5 -Shift 5 +Down 5 -Down", Dir.S, 1, 0, 1)]
    [InlineData("+Shift 5 +Up 5 -Up 5 +X 2 -X 60 -Shift", Dir.N, 0, 0, 1)]
    [InlineData("+Digit1 5 +Up 5 -Up 60 -Digit1", Dir.E, 0, 0, 0)]
    [InlineData("+Up 2 +Left 6 -Up 2 -Left", Dir.NW, -1, -1, 1)]
    [InlineData("+Up 10 +Right 4 -Up 3 -Right", Dir.E, -1, 1, 2)] // rolled from one key to the next
    [InlineData("+Shift 5 +Up 5 -Shift 2 -Up +Right 10 -Right", Dir.E, 0, 1, 1)]
    [InlineData("+V 10 -V", Dir.E, 0, 0, 1)]
    [InlineData("+X 2 -X +Down +Left 3 -Down 2 -Left", Dir.SW, 1, -1, 2)] // tapped while the hero still swings
    [InlineData("+X 2 -X 18 +X 2 -X", Dir.E, 0, 0, 2)] // just before the swing's end
    [InlineData("+X 2 -X 2 +X 2 -X", Dir.E, 0, 0, 1)] // too early
    [InlineData("+X 2 -X 2 +Down 2 -Down 2 +Right 22 -Right", Dir.E, 1, 1, 3)]
    [InlineData("+Up 60 +X 2 -X 40 -Up", Dir.N, -2, 0, 3)] // against what stops him
    public void TheHeroDoesWhatWasMeant(string script, Dir facing, int rows, int cols, int turns)
    {
        var before = _arena.Sys.FloorTurnCount;

        foreach (var word in script.Split(' '))
        {
            switch (word[0])
            {
                case '+':
                    _player.Hold(Enum.Parse<Key>(word[1..]));
                    break;
                case '-':
                    _player.Release(Enum.Parse<Key>(word[1..]));
                    break;
                default:
                    _arena.Loop.Step(int.Parse(word));
                    break;
            }
        }

        _arena.Loop.Step(120);
        Assert.Equal(
            (facing, Start + new Loc(rows, cols), turns),
            (_arena.Player.Dir, _arena.ToDrawing(_arena.Player.Loc), _arena.Sys.FloorTurnCount - before));
    }
}
