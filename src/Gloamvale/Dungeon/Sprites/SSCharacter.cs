/*
 * Builds a character's sprite and keeps its shadow, status icons and fuse in step with it. Create
 * picks the picture and the constructor assembles the rest, in an order that matters because
 * walking, gestures and opacity each need parts made before them. The shadow is a sibling of the
 * sprite, not its child, so position, scale, visibility, opacity and disposal are passed on to it
 * by hand. UpdatePosition places both from a cell's position, using the offsets in _setting and
 * the sideways shift left by the last walk or attack. The wait methods are stepped until the clip
 * that plays is done.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>A character's sprite with its shadow and the icons over its head.</summary>
public sealed partial class SSCharacter : KinemoraObject
{
    /// <summary>
    /// A smaller depth is nearer. One row weighs as much as 100 columns, so columns merely order
    /// what stands in the same row, as long as a map has fewer than 100. Column 10, row 5 gives
    /// 0.0008 - 0.04 + 1 = 0.9608.
    /// </summary>
    private const float RowDepth = -0.008f;
    private const float ColDepth = 8.0000005E-05f;
    /// <summary>
    /// In seconds; ends WaitAnimation for clips that loop.
    /// </summary>
    private const float LongestWait = 5;

    private static readonly string[] FusePaths =
        ["position/doukasen/enemy_15_enemy_15_sub", "position/doukasen/enemy_34_enemy_34_sub"];

    private readonly CharacterType _characterType;
    private readonly int _imageId;
    private readonly SSCharacterSetting _setting;
    private readonly CharacterStatusView _statusView;
    private readonly BomberHelper? _fuse;
    private readonly QuarnObject _shadow;
    private readonly KinemoraRoot _shadowRoot;
    /// <summary>
    /// Set by PlayWalk and PlayAttack for the few enemies that lean, and added to the shadow's
    /// place by UpdatePosition.
    /// </summary>
    private float _shadowSideShift;
    /// <summary>
    /// The last mode handed to the fuse, against which ChangeBlastMode checks a new one.
    /// </summary>
    private BlastMode _blastMode;

    private SSCharacter(QuarnObject quarnObject, CharacterType characterType, int imageId, Transform? parent)
        : base(quarnObject)
    {
        _characterType = characterType;
        _imageId = imageId;
        _setting = SSCharacterSetting.GetCharacterSetting(characterType, imageId);
        _statusView = new CharacterStatusView(quarnObject);
        _clips = FindClips(Root);
        _weaponPart = Root.FindPart("weapon");
        _shieldPart = Root.FindPart("shield");
        _headgearPart = Root.FindPart("headgear");
        _trailPart = Root.FindPart("effect");
        // Stays null for sprites that have neither of FusePaths; ChangeBlastMode then does
        // nothing.
        _fuse = FindFuse()?.Object.AddComponent<BomberHelper>();
        // Needs _imageId and _clips, which are set above. The shadow and the gestures don't exist
        // yet.
        PlayWalk(Dir.S);

        _shadow = QuarnUtils.Create(BundlePath.GetMapobjCharShadow());
        _shadow.Transform.SetParent(parent);
        _shadow.Transform.LocalScale = Utils.GetKinemoraScale() * _setting.ShadowScale;
        _shadowRoot = _shadow.GetComponentInChildren<KinemoraRoot>(true)!;
        // Takes both roots, so it has to come after the shadow.
        _gestures = Root.Object.AddComponent(new GesturePlayer(Root, _shadowRoot));

        // Ghosts start transparent, except at home. SetAlpha also writes to the shadow, so this
        // can't move further up.
        if (characterType != CharacterType.HomeEnemy && EnemyPicture.IsGhost(imageId))
        {
            SetAlpha(0);
        }
    }

    /// <summary>
    /// True in the dungeon but not for HomePlayer; IsEnemy and IsNpc leave out their home types
    /// likewise.
    /// </summary>
    public bool IsPlayer => _characterType == CharacterType.Player;

    public bool IsEnemy => _characterType == CharacterType.Enemy;

    public bool IsNpc => _characterType == CharacterType.Npc;

    public bool IsBomberSeries => IsEnemy && EnemyPicture.IsBomber(_imageId);

    public int FrameNoNow => Root.CurrentFrame;

    /// <summary>
    /// A hidden sprite counts as not running, so the wait methods end for it at once.
    /// </summary>
    public bool IsAnimarionRunning => Visible && Root.IsPlaying;

    public override bool Visible
    {
        get;
        set
        {
            // Setting the same value again leaves a shadow alone that was switched by
            // SetShadowVisible or PlayExit.
            if (field == value)
            {
                return;
            }

            field = value;
            Root.Object.ActiveSelf = value;
            // A real change overrides whatever those two had chosen for the shadow.
            _shadow.ActiveSelf = value;
        }
    }

    = true;

    /// <summary>
    /// Where the sprite is drawn, with the stand offset and the shift for 2 × 2 characters already
    /// in it; passing it to UpdatePosition would add them twice.
    /// </summary>
    public Vector3 Position => Root.Transform.Position;

    public float PositionZ => Position.Z;

    /// <summary>None when the sprite is gone, as when its page was closed.</summary>
    public Vector3? PositionIfPresent => Root.Exists() ? Position : null;

    public Vector3 ShadowScale
    {
        get => _shadow.Transform.LocalScale;
        set => _shadow.Transform.LocalScale = value;
    }

    /// <param name="characterType">Whose sprite it is.</param>
    /// <param name="imageId">The number of the sprite among those of its kind.</param>
    /// <param name="parent">Where it lives; by default among the sprites of the dungeon.</param>
    public static SSCharacter Create(CharacterType characterType, int imageId, Transform? parent = null)
    {
        // Home and dungeon types share their pictures; the type still decides the offsets and the
        // shadow. An unknown type throws before anything has been created.
        var path = characterType switch
        {
            CharacterType.HomePlayer or CharacterType.Player => BundlePath.GetPlayerCharacter(imageId),
            CharacterType.HomeEnemy or CharacterType.Enemy => BundlePath.GetEnemyCharacter(imageId),
            CharacterType.HomeNpc or CharacterType.Npc => BundlePath.GetNpcCharacter(imageId),
            _ => throw new ArgumentException($"There are no sprites of type {characterType}.", nameof(characterType)),
        };
        parent ??= Global.KinemoraView;
        return new SSCharacter(Utils.CreateKinemoraQuarnObject(parent, path), characterType, imageId, parent);
    }

    /// <summary>The depth of what stands on a cell: further south is nearer to the viewer.</summary>
    public static float CalcZ(Loc loc) => loc.Col * ColDepth + loc.Row * RowDepth + 1;

    public static float GetDeltaZ() => ColDepth;

    /// <summary>Enough to stand behind or before everything else on the same cell.</summary>
    public static float GetThresholdZ() => 2 * ColDepth;

    /// <summary>The depth of a character on its way between two cells.</summary>
    public static float GetMovingPositionZ(Loc src, Loc dst) => src.Row == dst.Row
        ? src.ToPosition().Z
        : (src.Row < dst.Row ? src : dst).ToPosition().Z - GetThresholdZ();

    /// <summary>The sprite, without its shadow.</summary>
    public QuarnObject GetQuarnObject() => QuarnObject;

    public override void Dispose()
    {
        if (IsDisposed)
        {
            return;
        }

        _statusView.Dispose();
        // Destroying the sprite wouldn't take the shadow along, as it hangs from the parent.
        _shadow.Destroy();
        base.Dispose();
    }

    public void UpdatePosition(Vector3 position)
    {
        if (!Root.Exists())
        {
            return;
        }

        if (_setting.IsQuad)
        {
            // The position is that of the north-west cell; half a cell right and half a cell down
            // is the middle of the 2 × 2 block.
            position += new Vector3(0.5f, -0.5f, 0) * Config.ActualMapChipSize;
        }

        Root.Transform.Position = position + _setting.StandPositionOffset;
        // Passes the position without the sprite's stand offset, since the shadow has an offset of
        // its own.
        SyncShadowPosition(position with { X = position.X + _shadowSideShift });
    }

    /// <summary>
    /// Replaces the depth by the fixed one of the setting. The sideways shift and the one for 2 × 2
    /// characters aren't added here, so a direct caller has to include them.
    /// </summary>
    public void SyncShadowPosition(Vector3 position) =>
        _shadow.Transform.Position = Utils.SubstituteZ(position + _setting.ShadowPositionOffset, _setting.ShadowZ);

    public void SetShadowVisible(bool isVisible) => _shadow.ActiveSelf = isVisible;

    public void UpdateScale(Vector3 scale)
    {
        QuarnObject.Transform.LocalScale = scale;
        // Takes the place of the shadow's scale from the setting.
        ShadowScale = scale;
    }

    public void SetAlpha(float alpha)
    {
        Root.Opacity = alpha;
        _shadowRoot.Opacity = alpha;
    }

    public void ActivateStatusIcon() => _statusView.Activate();

    public void DeactivateStatusIcon() => _statusView.Deactivate();

    public void OnStatusAdded(StatusType statusType) => _statusView.Add(statusType);

    public void OnStatusRemoved(StatusType statusType)
    {
        // A bomber that wakes up goes on burning.
        if (statusType is StatusType.LightSleep or StatusType.DeepSleep or StatusType.Sleep)
        {
            // Does nothing for other characters, nor for a bomber that is already alerted.
            ChangeBlastMode(BlastMode.Active);
        }

        _statusView.Remove(statusType);
    }

    /// <summary>Sets how far a bomber's fuse has burnt. An alerted one doesn't calm down by burning on.</summary>
    public void ChangeBlastMode(BlastMode blastMode)
    {
        // From Alert, a request for Active is dropped, while other changes of mode go through.
        var isCalmingDown = blastMode == BlastMode.Active && _blastMode == BlastMode.Alert;
        if (!IsBomberSeries || _fuse is null || blastMode == _blastMode || isCalmingDown)
        {
            return;
        }

        _fuse.PendingBlastMode = blastMode;
        _blastMode = blastMode;
    }

    /// <summary>Waits until the animation ends or has reached a frame, but not for a clip that never ends.</summary>
    public IEnumerator WaitAnimation(
        CancellationToken cancellation = default, EngineObject? checkObject = null, int frameCount = KinemoraExtensions.LastFrame)
    {
        // Conditions are checked before the first wait, so a clip that is already over costs no
        // frame. A loop is given up after five seconds.
        for (var elapsed = 0f; elapsed <= LongestWait; elapsed += Time.DeltaTime)
        {
            // The default token is never cancelled, and without a checkObject the second test is
            // false.
            var isAbandoned = cancellation.IsCancellationRequested || checkObject is { IsDestroyed: true };
            if (!IsAnimarionRunning || isAbandoned || Root.HasReached(frameCount))
            {
                yield break;
            }

            yield return null;
        }
    }

    public IEnumerator WaitAttackAnimation()
    {
        // Waits for Attack alone: Skill and SlashAttack return at once, and so does an attack that
        // another state has replaced. There is no time limit, as the attack clip plays once.
        while (_state == SSCharacterState.Attack && IsAnimarionRunning)
        {
            yield return null;
        }
    }

    /// <summary>
    /// Takes the first path that exists in the sprite, or null if neither does.
    /// </summary>
    private Transform? FindFuse() =>
        FusePaths.Select(QuarnObject.Transform.Find).FirstOrDefault(fuse => fuse is not null);
}
