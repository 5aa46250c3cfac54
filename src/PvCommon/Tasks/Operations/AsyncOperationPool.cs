namespace PvCommon.Tasks;

/// <summary>A fixed number of operations, each lent under a token until it is released.</summary>
public sealed class AsyncOperationPool<TResult>
{
    // No 16-bit token equals it.
    private const int Free = int.MinValue;

    private readonly Slot[] _pool;
    private int _rents;

    public AsyncOperationPool(int capacity)
    {
        _pool = new Slot[capacity];
        for (var i = 0; i < capacity; i++)
        {
            _pool[i].Token = Free;
        }
    }

    /// <summary>Lends an operation; when all are taken, there is none and the token is 0.</summary>
    public (short Token, AsyncOperation<TResult>? Operation) Rent()
    {
        var token = (short)Interlocked.Increment(ref _rents);
        foreach (ref var slot in _pool.AsSpan())
        {
            if (Interlocked.CompareExchange(ref slot.Token, token, Free) == Free)
            {
                var operation = slot.Operation ??= new AsyncOperation<TResult>();
                slot.RentedAt = DateTime.UtcNow;
                operation.TryOwnAndReset();
                return (token, operation);
            }
        }

        return (0, null);
    }

    /// <summary>Completes a lent operation; it stays lent until it is released.</summary>
    public void TrySetResult(short sequenceNumber, TResult result)
    {
        foreach (ref var slot in _pool.AsSpan())
        {
            if (slot.Token == sequenceNumber)
            {
                slot.Operation?.TrySetResult(result);
                return;
            }
        }
    }

    public void Release(short sequenceNumber)
    {
        foreach (ref var slot in _pool.AsSpan())
        {
            if (slot.Token == sequenceNumber)
            {
                Volatile.Write(ref slot.Token, Free);
                return;
            }
        }
    }

    /// <summary>Cancels what has been lent for at least the given time; it stays lent.</summary>
    public void Clean(TimeSpan timeout)
    {
        var now = DateTime.UtcNow;
        foreach (ref var slot in _pool.AsSpan())
        {
            if (slot.Token != Free && now - slot.RentedAt >= timeout)
            {
                slot.Operation?.TrySetCanceled();
            }
        }
    }

    private struct Slot
    {
        public int Token;
        public DateTime RentedAt;
        public AsyncOperation<TResult>? Operation;
    }
}
