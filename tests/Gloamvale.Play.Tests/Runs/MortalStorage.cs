using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A folder as it is left behind by a program that dies after some changes to its files.</summary>
internal sealed class MortalStorage(IStorage inner, MortalStorage.Life life) : GuardedStorage(inner, _ => life.Spend())
{
    /// <summary>The changes that are left before the program dies.</summary>
    internal sealed class Life(int changes)
    {
        private int _spent;

        public int Spent => Volatile.Read(ref _spent);

        public bool IsOver => Spent >= changes;

        public bool Spend() => Interlocked.Increment(ref _spent) <= changes;
    }
}
