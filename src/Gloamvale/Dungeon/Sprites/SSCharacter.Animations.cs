/*
 * Turns requests such as walking, attacking or sleeping into clips of the sprite. A public method
 * first readies the hand if the clip needs it; a private Play then records the state, looks its
 * clip up in _clips and starts it on Root. PlayWalk does that itself, so that it can carry the
 * current frame over. The recorded state drives IsWalking and IsAttacking, which decide whether a
 * walk simply goes on and whether a lunge still shows. A weapon hidden or swapped for a clip comes
 * back at the next PlayWalk, unless the caller declines that.
 */
namespace InGame;

public sealed partial class SSCharacter
{
    /// <summary>The play count of a clip that goes on until another is asked for.</summary>
    public const int Infinity = 0;

    private const int Once = 1;
    private const int Missing = -1;
    private const int SameRate = 0;
    private const int LyingFrame = 39;

    /// <summary>
    /// Indexed by the number of the state; where a state has a clip for each direction, this is the
    /// south one.
    /// </summary>
    private readonly int[] _clips;
    /// <summary>
    /// Playing a clip by its name leaves this as it was.
    /// </summary>
    private SSCharacterState _state;
    private Dir _dir = Dir.S;
    private float _walkingSpeed = 1;

    public bool IsWalking => _state == SSCharacterState.Walk;

    /// <summary>
    /// Wand and Throw share the attack clip but don't count, so ShowLunge gives no posture for
    /// them.
    /// </summary>
    public bool IsAttacking => _state is SSCharacterState.Attack or SSCharacterState.Skill or SSCharacterState.SlashAttack;

    /// <summary>The clip for a direction; the eight follow each other clockwise from the south one.</summary>
    public static int GetDirectionNo(Dir dir, int south)
    {
        // Without this check a missing clip would turn into a wrong one: facing north, -1 would
        // become clip 3.
        if (south == Missing)
        {
            throw new ArgumentException("アニメーションが定義されていません");
        }

        // South is 4 in Dir, so (4 + 4) % 8 = 0 keeps the south clip, and west, 6, gives south +
        // 2. The cast makes negative numbers huge, so whatever lies outside 0 to 7 falls back to
        // south.
        return (uint)dir < 8 ? south + ((int)dir + 4) % 8 : south;
    }

    /// <summary>Walks on the spot. Turning and changing speed keep the feet in step.</summary>
    public void PlayWalk(Dir dir, float speed = 1, bool dontRestoreEquipment = false)
    {
        // Done before the early return below, so a character that already walks this way still
        // gets its weapon back.
        if (!dontRestoreEquipment)
        {
            RestoreEquipmentWeapon();
        }

        if (IsWalking && dir == _dir && speed == _walkingSpeed)
        {
            return;
        }

        _dir = dir;
        var clip = GetDirectionNo(dir, _clips[(int)SSCharacterState.Walk]);
        Root.Play(new KinemoraRequest(clip, Infinity, IsWalking ? Root.CurrentFrame : 0, speed));
        // Stores the shift; the shadow itself moves at the next UpdatePosition. The constructor
        // walks before it has made the shadow, so nothing in this method may touch _shadow.
        ShiftShadow(dir);
        _state = SSCharacterState.Walk;
        _walkingSpeed = speed;
    }

    /// <summary>
    /// The other speed gets past the early return of PlayWalk, yet a walk under way keeps its
    /// frame.
    /// </summary>
    public void PlayStepping(Dir dir) => PlayWalk(dir, 2);

    public void PlayAttack(Dir dir)
    {
        Play(SSCharacterState.Attack, dir);
        ShiftShadow(dir);
    }

    public void PlaySlashAttack(Dir dir) => Play(SSCharacterState.SlashAttack, dir);

    public void PlaySkill(Dir dir) => Play(SSCharacterState.Skill, dir);

    public void PlayDamage(Dir dir) => Play(SSCharacterState.Damage, dir);

    public void PlayKamae(Dir dir) => Play(SSCharacterState.Kamae, dir);

    public void PlayWand(Dir dir)
    {
        HoldWand();
        Play(SSCharacterState.Wand, dir);
    }

    /// <summary>
    /// The attack clip with an empty hand; the weapon returns with the next walk.
    /// </summary>
    public void PlayThrow(Dir dir)
    {
        FreeHand();
        Play(SSCharacterState.Throw, dir);
    }

    public void PlayShoot(Dir dir, int arrowImageId)
    {
        HoldThing();
        HoldArrow(arrowImageId);
        Play(SSCharacterState.Shoot, dir);
    }

    public void PlayEat() => PlayWithThing(SSCharacterState.Eat);

    public void PlayDrink() => PlayWithThing(SSCharacterState.Drink);

    public void PlayRead() => PlayWithThing(SSCharacterState.Read);

    public void PlaySleep()
    {
        Play(SSCharacterState.Sleep, count: Infinity);
        var shadow = _shadow.Transform;
        // Takes the sideways shift of the last facing out of the shadow's place. Zeroing it
        // afterwards keeps the next UpdatePosition from adding it again.
        shadow.Position = shadow.Position with { X = shadow.Position.X - _shadowSideShift };
        _shadowSideShift = 0;
    }

    public void PlaySleepJustOnce() => Play(SSCharacterState.Sleep);

    public void PlayDie0() => Play(SSCharacterState.Die0);

    public void PlayDie1() => Play(SSCharacterState.Die1, count: Infinity);

    public void PlaySummon0() => Play(SSCharacterState.Summon0);

    public void PlaySummon1() => Play(SSCharacterState.Summon1, count: Infinity);

    public void PlayJoy0() => Play(SSCharacterState.Joy0);

    public void PlayJoy1() => Play(SSCharacterState.Joy1);

    public void PlayExit(bool isHideShadow)
    {
        Play(SSCharacterState.Exit);
        if (isHideShadow)
        {
            // Stays off until SetShadowVisible or a change of Visible switches it on.
            _shadow.ActiveSelf = false;
        }
    }

    public void PlayTrip() => Play(SSCharacterState.Trip);

    /// <summary>Shows the character lying where it has fallen.</summary>
    public void FreezeFalldownLast() => Play(SSCharacterState.FreezeFalldownLast, rate: SameRate, startFrame: LyingFrame);

    public void PlayScratch() => Play(SSCharacterState.Scratch);

    public void PlayYawn() => Play(SSCharacterState.Yawn);

    /// <summary>Plays any clip of the sprite by its name.</summary>
    public void Play(string animationName, int playTimes) =>
        Root.Play(new KinemoraRequest(Root.FindClip(animationName), playTimes));

    public void StopAnimation()
    {
        // The character no longer counts as walking, so the next PlayWalk starts at frame 0 even
        // with the same direction and speed.
        _state = SSCharacterState.Stop;
        Root.Stop();
    }

    private void Play(SSCharacterState state, Dir dir)
    {
        _state = state;
        Root.Play(new KinemoraRequest(GetDirectionNo(dir, _clips[(int)state]), Once, 0, 1));
    }

    private void Play(SSCharacterState state, int count = Once, float rate = 1, int startFrame = 0)
    {
        _state = state;
        Root.Play(new KinemoraRequest(_clips[(int)state], count, startFrame, rate));
    }

    private void PlayWithThing(SSCharacterState state)
    {
        HoldThing();
        Play(state);
    }

    // Some enemies lean to the side that they face.
    private void ShiftShadow(Dir dir) => _shadowSideShift = (_imageId, dir) switch
    {
        (37 or 38 or 39 or 44, Dir.W) => -Utils.Dot2Size(3),
        (37 or 38 or 39 or 44, Dir.E) => Utils.Dot2Size(3),
        _ => 0,
    };
}
