using PvCommon.Randoms;

namespace PvCommon.Tests.Base.Randoms;

/// <summary>Gives the stated draws and fails when asked for one more.</summary>
internal sealed class ScriptedRandom(params uint[] draws) : RandomBase
{
    private readonly Queue<uint> _draws = new(draws);

    public int Left => _draws.Count;

    public override int StateLength => 0;

    /// <summary>Draws that <see cref="RandomBase.NextDouble"/> turns into about these numbers.</summary>
    public static ScriptedRandom Of(params double[] numbers) =>
        new([.. numbers.Select(x => (uint)(x * (1L << 32)))]);

    public override uint NextUInt() => _draws.Dequeue();

    public override void SaveState(byte[] data, int offset)
    {
    }

    public override void LoadState(byte[] data, int offset)
    {
    }
}
