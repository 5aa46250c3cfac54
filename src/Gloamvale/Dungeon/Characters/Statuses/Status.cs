using PvCommon;

namespace InGame;

/// <summary>The statuses of one character.</summary>
public sealed class Status
{
    /// <summary>The length of a status that has no other end.</summary>
    public const int MaximumEffectiveTurns = 65535;

    // A new status takes the place that was freed last. This order decides which status ends first, and records keep it.
    private readonly List<StatusOne?> _places = [];
    private readonly Stack<int> _freePlaces = new();
    private readonly LastingSubject<StatusOne> _added = new();
    private readonly LastingSubject<StatusOne> _removed = new();
    private StatusType _permanentFlags;

    /// <summary>Silent when a status is replaced by a newer one of its type.</summary>
    public IObservable<StatusOne> ObserveAdd => _added;

    /// <inheritdoc cref="ObserveAdd"/>
    public IObservable<StatusOne> ObserveRemove => _removed;

    public int ItemDropProbabilityBonus => GetValue(StatusType.ItemDropProbabilityBonus, 1);

    /// <summary>In percent.</summary>
    public int ExpBonus => GetValue(StatusType.ExpBonus, 1);

    public AwakeningStatusBonus AwakeningStatusBonus => new(GetValue(StatusType.Awakening, 1), GetValue(StatusType.Awakening, 2));

    public int? DirectAttackReflectionValue => GetValue(StatusType.DirectAttackReflection, 1) is var value and > 0 ? value : null;

    private IEnumerable<StatusOne> All => _places.OfType<StatusOne>();

    /// <summary>The statuses that give way to this one.</summary>
    public static StatusType[] GetCancellingStatusType(StatusType applyStatusType) => StatusInfo.Find(applyStatusType) is { } applied
        ? [.. StatusInfo.All.Select(info => info.Type).Where(type => applied.Cancels.HasFlag(type)).Order()]
        : [];

    /// <summary>What cures take away, in the order in which they do.</summary>
    public static StatusType[] GetNegativeStatusTypes() => [.. StatusInfo.All.Where(info => info.IsHarmful).Select(info => info.Type)];

    /// <summary>Puts the character into a status; false when nothing comes of it.</summary>
    public bool Apply(StatusType statusType, StatusParams statusParams)
    {
        if (statusType == StatusType.None || statusParams.Turns < 1)
        {
            return false;
        }

        var status = new StatusOne(statusType, statusParams);
        if (FindPlace(statusType) is var place and >= 0)
        {
            if (statusType is not (StatusType.OffenseUp or StatusType.DefenseUp or StatusType.Awakening))
            {
                return false;
            }

            _places[place] = status;
            return true;
        }

        foreach (var cancelled in GetCancellingStatusType(statusType))
        {
            Remove(cancelled);
        }

        // The end of blindness may already have brought clear sight back.
        if (Contains(statusType))
        {
            return true;
        }

        _permanentFlags |= statusType & StatusType.Eyewash;
        Add(status);
        return true;
    }

    /// <summary>Whether a status that is there may be replaced by one with these parameters.</summary>
    public bool CanOverwrite(StatusType statusType, StatusParams statusParams) => statusType switch
    {
        StatusType.OffenseUp or StatusType.DefenseUp => GetValue(statusType, 0) < statusParams.Turns,
        StatusType.Awakening => true,
        _ => false,
    };

    public bool Contains(StatusType statusType) => FindPlace(statusType) >= 0;

    public bool Remove(StatusType statusType)
    {
        var place = FindPlace(statusType);
        if (place < 0)
        {
            return false;
        }

        var status = _places[place]!;
        _places[place] = null;
        _freePlaces.Push(place);
        _removed.OnNext(status);

        if (statusType == StatusType.Blindness && _permanentFlags.HasFlag(StatusType.Eyewash))
        {
            Apply(StatusType.Eyewash, new StatusParams(MaximumEffectiveTurns));
        }

        return true;
    }

    public void RemoveAll(params StatusType[] exclusions)
    {
        foreach (var status in All.ToArray())
        {
            if (!exclusions.Contains(status.StatusType))
            {
                Remove(status.StatusType);
            }
        }
    }

    public void Clear()
    {
        ClearPermanentFlags();
        RemoveAll();
    }

    public void ClearPermanentFlags() => _permanentFlags = 0;

    public void ElapseTurn()
    {
        foreach (var status in All)
        {
            status.ElapseTurn();
        }

        while (All.FirstOrDefault(status => status.IsExpired) is { } expired)
        {
            Remove(expired.StatusType);
        }
    }

    public StatusOne? TryGetStatusOne(StatusType statusType) => FindPlace(statusType) is var place and >= 0 ? _places[place] : null;

    public int? TryGetStatusElapsedTurns(StatusType statusType) => TryGetStatusOne(statusType)?.ElapsedTurns;

    public int? TryGetStatusRemainingTurns(StatusType statusType) => TryGetStatusOne(statusType)?.RemainingTurns;

    /// <summary>What lasting poison costs in this turn, if it does.</summary>
    public int? CalcPoisonDamage(int maxHp)
    {
        if (TryGetStatusOne(StatusType.PersistentPoison) is not { } poison)
        {
            return null;
        }

        var interval = poison.SafeGetValue(1, 0);
        if (interval < 1 || poison.ElapsedTurns < 1 || (poison.ElapsedTurns + 1) % interval != 0)
        {
            return null;
        }

        var damage = Math.Max((int)((float)(maxHp * poison.SafeGetValue(2, 0)) / 100), poison.SafeGetValue(3, 1));
        return damage > 0 ? damage : null;
    }

    /// <summary>The permanent flags, then each status after its length.</summary>
    public int[] ToInterruptionData() =>
    [
        (int)_permanentFlags,
        .. All.Select(status => status.ToInterruptionData()).SelectMany(data => data.Prepend(data.Length)),
    ];

    /// <summary>Adds the statuses of a record. Those that are there already stay as they are.</summary>
    public void Restore(int[] interruptionData)
    {
        _permanentFlags = (StatusType)interruptionData[0];
        for (var i = 1; i < interruptionData.Length; i += interruptionData[i] + 1)
        {
            var status = StatusOne.From(interruptionData[(i + 1)..(i + 1 + interruptionData[i])]);
            if (!Contains(status.StatusType))
            {
                Add(status);
            }
        }
    }

    /// <summary>Asked many times in every turn, so it allocates nothing.</summary>
    private int FindPlace(StatusType statusType)
    {
        for (var place = _places.Count - 1; place >= 0; place--)
        {
            if (_places[place]?.StatusType == statusType)
            {
                return place;
            }
        }

        return -1;
    }

    private int GetValue(StatusType statusType, int index) => TryGetStatusOne(statusType)?.SafeGetValue(index, 0) ?? 0;

    private void Add(StatusOne status)
    {
        if (_freePlaces.TryPop(out var place))
        {
            _places[place] = status;
        }
        else
        {
            _places.Add(status);
        }

        _added.OnNext(status);
    }
}
