/*
 * Generates 32-bit numbers from 624 words of state. NextUInt hands out the words in turn,
 * tempering each, and calls Regenerate when _index reaches N. Saving writes the words and then the
 * index; loading checks both before it overwrites anything, so a rejected state leaves the
 * generator as it was.
 */
using System.Buffers.Binary;

namespace PvCommon.Randoms;

/// <summary>MT19937, seeded by a multiplication by 69069 from word to word.</summary>
public sealed class MersenneTwisterRandom : RandomBase
{
    private const int N = 624;
    private const int M = 397;
    private const uint MatrixA = 0x9908b0df;
    private const uint UpperMask = 0x80000000;
    private const uint LowerMask = 0x7fffffff;
    private const uint DefaultSeed = 4357;

    private readonly uint[] _words = new uint[N];
    /// <summary>
    /// N means that the words are used up, so the first draw after seeding regenerates and the seed
    /// words themselves are not handed out.
    /// </summary>
    private int _index = N;

    /// <summary>Seed 0 stands for the default seed: its words would all be 0, and so would every draw.</summary>
    public MersenneTwisterRandom(uint seed)
    {
        _words[0] = seed == 0 ? DefaultSeed : seed;
        // The product wraps at 32 bits. As 69069 is odd, a word that is not 0 cannot lead to one
        // that is.
        for (var i = 1; i < N; i++)
        {
            _words[i] = _words[i - 1] * 69069;
        }
    }

    public MersenneTwisterRandom()
        : this(DefaultSeed)
    {
    }

    /// <summary>
    /// 624 words of 4 bytes and a 2-byte index make 2498 bytes.
    /// </summary>
    public override int StateLength => N * sizeof(uint) + sizeof(ushort);

    public override uint NextUInt()
    {
        if (_index == N)
        {
            Regenerate();
        }

        var y = _words[_index++];
        // Tempering changes only the local copy; the stored word must stay raw for the next
        // Regenerate.
        y ^= y >> 11;
        y ^= (y << 7) & 0x9d2c5680;
        y ^= (y << 15) & 0xefc60000;
        return y ^ (y >> 18);
    }

    public override void SaveState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        for (var i = 0; i < N; i++)
        {
            BinaryPrimitives.WriteUInt32LittleEndian(state[(i * sizeof(uint))..], _words[i]);
        }

        BinaryPrimitives.WriteUInt16LittleEndian(state[^sizeof(ushort)..], (ushort)_index);
    }

    /// <exception cref="ArgumentException">The bytes are no state of this generator.</exception>
    public override void LoadState(byte[] data, int offset)
    {
        var state = data.AsSpan(offset, StateLength);
        var index = BinaryPrimitives.ReadUInt16LittleEndian(state[^sizeof(ushort)..]);
        // An index equal to N is valid: it is the state just before a regeneration.
        if (index > N || !state[..^sizeof(ushort)].ContainsAnyExcept((byte)0))
        {
            throw new ArgumentException("The saved random state is damaged.", nameof(data));
        }

        for (var i = 0; i < N; i++)
        {
            _words[i] = BinaryPrimitives.ReadUInt32LittleEndian(state[(i * sizeof(uint))..]);
        }

        _index = index;
    }

    private void Regenerate()
    {
        // The words are renewed in place and in ascending order. From k = 227 on, (k + M) % N
        // points at words already renewed in this pass, so another order or a separate output
        // array would change the sequence.
        for (var k = 0; k < N; k++)
        {
            var y = (_words[k] & UpperMask) | (_words[(k + 1) % N] & LowerMask);
            // The factor y & 1 applies MatrixA only when y is odd, without a branch.
            _words[k] = _words[(k + M) % N] ^ (y >> 1) ^ ((y & 1) * MatrixA);
        }

        _index = 0;
    }
}
