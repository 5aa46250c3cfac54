using System.Numerics;
using System.Reactive.Disposables;
using PvCommon.Randoms;

namespace InGame;

/// <summary>Somebody who stands on a floor and acts in turns.</summary>
public abstract partial class CharacterBase : IWalker, IEffectTarget, IDisposable
{
    public const int MaxActCount = 2;

    private readonly CompositeDisposable _disposables = [];

    protected CharacterBase(Loc loc, Dir dir, SSCharacter ssCharacter)
    {
        View = ssCharacter;
        Dir = dir;
        PlaceAt(loc);
        _disposables.Add(ssCharacter);
        _disposables.Add(_status.ObserveAdd.Subscribe(status => OnStatusAdded(status.StatusType)));
        _disposables.Add(_status.ObserveRemove.Subscribe(status => OnStatusRemoved(status.StatusType)));
    }

    /// <summary>The character's sprite.</summary>
    public SSCharacter View { get; }

    /// <summary>For a 2 × 2 character, its north-west cell.</summary>
    public Loc Loc { get; private set; }

    public int Row => Loc.Row;

    public int Col => Loc.Col;

    /// <summary>Every cell that the character covers.</summary>
    public Loc[] Locs => IsQuad ? Loc.Quad() : [Loc];

    public virtual bool IsQuad => false;

    public virtual bool CanMoveWater => false;

    public Dir Dir { get; protected set; }

    /// <summary>Where the character's cell lies in the world. The sprite follows.</summary>
    public Vector3 Position
    {
        get;
        set
        {
            field = value;
            View.UpdatePosition(value);
        }
    }

    /// <summary>Where the sprite is drawn.</summary>
    public Vector3 ActualPosition => View.Position;

    /// <summary>Where numbers jump up over the character.</summary>
    public Vector3 PopupPosition => IsQuad ? ActualPosition : Position;

    public bool IsHero => View.IsPlayer;

    public float PositionZ => View.PositionZ;

    public bool Visible
    {
        get => View.Visible;
        set => View.Visible = value;
    }

    public abstract string Name { get; }

    public ReactiveProperty<int> Level { get; } = new(1);

    public IObservable<int> ObserveLevelChanged => Level;

    public int LevelValue => Level.Value;

    public abstract int Exp { get; }

    public virtual int Offense => 0;

    public virtual int Defense => 0;

    public ReactiveProperty<int> Gold { get; } = new(0);

    /// <summary>What a thief carries away.</summary>
    public DungeonItem? StolenItem { get; private set; }

    /// <summary>The acts left in this turn.</summary>
    public int ActCount
    {
        get;
        protected set => field = Math.Clamp(value, 0, MaxActCount);
    }

    /// <summary>Whether nothing more can be expected of the character.</summary>
    public virtual bool IsUseless => Hp < 1;

    public bool IsOccupy(Loc loc) => this.Covers(loc);

    public bool IsNeighbor(Loc loc) => Array.Exists(Locs, own => own.IsNeighbor(loc));

    public Loc Front() => Loc.Forward(Dir);

    public void UpdateDir(Dir dir) => Dir = dir;

    public void TurnAround(CharacterBase character) => Dir = Toward(character);

    /// <summary>The direction between the nearest cells of the two.</summary>
    public Dir Toward(CharacterBase targetCharacter)
    {
        if (!targetCharacter.IsQuad)
        {
            return Toward(targetCharacter.Loc);
        }

        if (!IsQuad)
        {
            return targetCharacter.Toward(Loc).Opposite();
        }

        var targetLocs = targetCharacter.Locs;
        var (own, target) = Locs.Select(loc => (Own: loc, Target: loc.NearestLoc(targetLocs)))
            .OrderBy(pair => pair.Own.SquareDistance(pair.Target))
            .First();
        return own.Toward(target);
    }

    public Dir Toward(Loc targetLoc) => targetLoc.NearestLoc(Locs).Toward(targetLoc);

    public virtual void UpdateLoc(Loc loc) => PlaceAt(loc);

    public void SetStolenItem(DungeonItem? item) => StolenItem = item;

    public void ConsumeActCount(int value) => ActCount -= value;

    public void GrantActCount(int value) => ActCount += value;

    public void SetActCount(int value) => ActCount = value;

    /// <summary>Gives the character its acts for the turn.</summary>
    public abstract void OnTurnStart();

    /// <param name="turnCount">The turns of the run so far.</param>
    /// <param name="isElapseTurn">Whether time passes; it stands still at every second step of double speed.</param>
    /// <param name="random">The run's generator.</param>
    public virtual void OnTurnEnd(int turnCount, bool isElapseTurn, RandomBase random)
    {
        if (isElapseTurn)
        {
            _status.ElapseTurn();
        }
    }

    public virtual void OnDied(DeathCauseType deathCauseType, bool isItemDropPromised, MainSystem sys)
    {
        HpData.Value = new HpData(0, MaxHp);
        Visible = false;
    }

    public virtual void ChangeStrategy(StrategyType strategyType)
    {
    }

    public virtual bool HasItem(SkillType skillType, bool onlyIdentified) => HasItem(skillType, onlyIdentified, out _);

    public virtual bool HasItem(SkillType skillType, bool onlyIdentified, out DungeonItem? dungeonItem)
    {
        dungeonItem = null;
        return false;
    }

    public virtual bool ExistsLosableItem() => false;

    /// <summary>Ask <see cref="ExistsLosableItem"/> first.</summary>
    public virtual DungeonItem? TakeAwayRandomStealableItem(RandomBase random) => null;

    /// <summary>Falls and loses up to this many items.</summary>
    public virtual DungeonItem[] Trip(int n, RandomBase random) => [];

    /// <summary>Has something end with the character.</summary>
    public void AddDisposable(IDisposable disposable) => _disposables.Add(disposable);

    /// <inheritdoc cref="AddDisposable(IDisposable)"/>
    public void AddDisposable(QuarnObject quarnObject) => _disposables.Add(Disposable.Create(quarnObject.Destroy));

    public void Dispose()
    {
        _disposables.Dispose();
        GC.SuppressFinalize(this);
    }

    private void PlaceAt(Loc loc)
    {
        Loc = loc;
        Position = loc.ToPosition();
    }
}
