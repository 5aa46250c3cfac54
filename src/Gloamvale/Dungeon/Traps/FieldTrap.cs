namespace InGame;

/// <summary>A trap on the floor.</summary>
public sealed class FieldTrap(Trap trap, Loc loc, SSTrap ssTrap) : IMapMark, IDisposable
{
    public Trap Trap { get; } = trap;

    public Loc Loc { get; set; } = loc;

    public bool IsQuad => false;

    public bool IsDiscovered { get; private set; }

    /// <summary>The turn of this floor in which it last fired.</summary>
    public int? LastFiredTurn { get; set; }

    public string Name => Trap.Name;

    public string Desc => Trap.Desc;

    public bool IsSpike => Trap.IsSpike;

    public bool IsMine => Trap.IsMine;

    public bool IsPit => Trap.IsPit;

    public bool IsAlerm => Trap.IsAlerm;

    public bool IsDeepSleep => Trap.IsDeepSleep;

    public bool IsHunger => Trap.IsHunger;

    public bool IsRust => Trap.IsRust;

    public bool IsMold => Trap.IsMold;

    public bool IsBlindness => Trap.IsBlindness;

    public bool IsShadowbind => Trap.IsShadowbind;

    /// <summary>Spikes and pits show themselves shut; the other traps are always at work.</summary>
    public bool Visible
    {
        get => ssTrap.Visible;
        set
        {
            if (ssTrap.Visible == value)
            {
                return;
            }

            ssTrap.Visible = value;
            if (!value)
            {
                ssTrap.Stop();
            }
            else if (IsSpike || IsPit)
            {
                PlayOff();
            }
            else
            {
                PlayOn();
            }
        }
    }

    /// <summary>A blind player feels it, but sees it only with his sight back.</summary>
    public void OnDiscovered(bool isPlayerBlind)
    {
        IsDiscovered = true;
        Visible |= !isPlayerBlind;
    }

    public void ResetDiscovered()
    {
        IsDiscovered = false;
        Visible = false;
    }

    public void ResetVisible() => Visible = IsDiscovered;

    public void PlayOn() => ssTrap.PlayOn();

    public void PlayOff() => ssTrap.PlayOff();

    public TrapInterruptionData ToInterruptionData() => new(Trap.MasterId, Loc.ToInterruptionData(), IsDiscovered);

    public void Dispose() => ssTrap.Dispose();
}
