namespace GeneratedCommon.CommonTypes;

/// <summary>Hands out ids from 1 on, but first those that came back, in that order. Any thread may call it.</summary>
public sealed class IdentityPool
{
    private readonly Queue<ulong> _returnedValues = [];
    private ulong _maxValue;

    public ulong Rent()
    {
        lock (_returnedValues)
        {
            return _returnedValues.TryDequeue(out var id) ? id : ++_maxValue;
        }
    }

    public void Return(ulong id)
    {
        lock (_returnedValues)
        {
            _returnedValues.Enqueue(id);
        }
    }
}
