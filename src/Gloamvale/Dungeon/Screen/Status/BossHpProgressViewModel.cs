using GeneratedCommon.Common;
using GeneratedCommon.Data;
using PvCommon.ComponentModel;

namespace InGame;

/// <summary>What a boss's bar shows of him.</summary>
public sealed partial class BossHpProgressViewModel(CharacterBase owner, SSCharacter parent, IObservable<HpData> hp)
    : DisposeOnDetachingBindableBase
{
    /// <summary>The boss's sprite.</summary>
    public SSCharacter Parent { get; } = parent;

    public bool IsOwnerVisible => owner.Visible;

    public bool IsOwnerQuad => owner.IsQuad;

    public string OwnerName => owner.Name;

    /// <summary>Whether a cell is one of those right below him.</summary>
    public bool IsBeforeOwner(Loc loc) => owner.IsNeighbor(loc) && Array.TrueForAll(owner.Locs, own => own.Row < loc.Row);

    [BindableProperty] public partial HpData HpData { get; private set; }

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        hp.Subscribe(value => HpData = value).AddTo(Disposables);
    }
}
