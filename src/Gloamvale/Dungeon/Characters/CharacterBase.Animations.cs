/*
 * Starts the character's poses on View and strings them into coroutines. A Play method that is
 * given a Dir mostly stores it first, so the character goes on facing that way and later calls
 * without a direction use it. The routines start a clip, wait for it through WaitAnimation and
 * then choose what follows: ActionSkill and its like go back to the walk, while those named
 * PlayOneShot stop there and leave the next pose to the caller. Being iterators, these routines
 * change nothing until something runs them. The damage routines also end sleep, so running them
 * changes statuses as well as the picture.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The character's poses, and the routines in which a pose and a rule go together.</summary>
public abstract partial class CharacterBase
{
    /// <summary>
    /// Read only when a walk starts, so a change of speed shows at the next PlayWalk. That is why
    /// OnStatusAdded and OnStatusRemoved start the walk again for DoubleSpeed.
    /// </summary>
    public virtual float WalkingMotionSpeed => IsStatus(StatusType.DoubleSpeed) ? 1.5f : 1;

    public bool IsAnimationRunning => View.IsAnimarionRunning;

    public int AnimationFrameNoNow => View.FrameNoNow;

    public void PlayWalk() => View.PlayWalk(Dir, WalkingMotionSpeed);

    public void PlayWalk(Dir dir, bool dontRestoreEquipment = false)
    {
        Dir = dir;
        View.PlayWalk(dir, WalkingMotionSpeed, dontRestoreEquipment);
    }

    /// <summary>
    /// Passes over WalkingMotionSpeed, so double speed does not alter the given speed. It lasts
    /// until the next PlayWalk, which reads the property again.
    /// </summary>
    public void PlayWalkWithSpeed(Dir dir, float speed)
    {
        Dir = dir;
        View.PlayWalk(dir, speed);
    }

    public void PlayStepping(Dir dir)
    {
        Dir = dir;
        View.PlayStepping(dir);
    }

    public void PlayAttack() => View.PlayAttack(Dir);

    public void PlayAttack(Dir dir)
    {
        // Has to come before PlayAttack, which takes its direction from Dir.
        Dir = dir;
        PlayAttack();
    }

    public void PlaySlashAttack() => View.PlaySlashAttack(Dir);

    public void PlaySkill(Dir dir)
    {
        Dir = dir;
        View.PlaySkill(dir);
    }

    public void PlayWand(Dir dir)
    {
        Dir = dir;
        View.PlayWand(dir);
    }

    public void PlayThrow(Dir dir)
    {
        Dir = dir;
        View.PlayThrow(dir);
    }

    public void PlayShoot(Dir dir, int arrowImageId)
    {
        Dir = dir;
        View.PlayShoot(dir, arrowImageId);
    }

    /// <summary>Sleepers lie southwards, whichever way they face.</summary>
    public void PlayDamage(Dir dir)
    {
        // Dir takes the real direction even when the pose is drawn southwards, so a later PlayWalk
        // faces that way.
        Dir = dir;
        View.PlayDamage(IsStatusSleepFamily() ? Dir.S : dir);
    }

    /// <summary>Flashes and recoils; a blow from somebody else also strikes a spark.</summary>
    public void ShowHit(CharacterBase? attacker, bool isCritical = false) =>
        View.ShowHit(attacker is null || attacker == this ? null : Toward(attacker), isCritical);

    public void ShowLunge(int hitFrame) => View.ShowLunge(Dir, hitFrame);

    /// <summary>Gets out of the way of what misses it; sleepers lie still.</summary>
    public void ShowDodge(CharacterBase attacker)
    {
        if (!IsStatusSleepFamily())
        {
            View.ShowDodge(Toward(attacker));
        }
    }

    public void ShowSwelling() => View.ShowSwelling();

    public void ShowBurst() => View.ShowBurst();

    public void EndGesture() => View.EndGesture();

    public void PlaySleep() => View.PlaySleep();

    public void PlayEat() => View.PlayEat();

    public void PlayDrink() => View.PlayDrink();

    public void PlayRead() => View.PlayRead();

    public void PlayJoy0() => View.PlayJoy0();

    public void PlayJoy1() => View.PlayJoy1();

    public void PlayTrip() => View.PlayTrip();

    public void PlayExit() => View.PlayExit(isHideShadow: true);

    public void HideWeapon() => View.HideWeapon();

    public void FreezeFalldownLast() => View.FreezeFalldownLast();

    public void StopAnimation() => View.StopAnimation();

    public void ActivateStatusIcon() => View.ActivateStatusIcon();

    public void DeactivateStatusIcon() => View.DeactivateStatusIcon();

    public void SetAlpha(float a) => View.SetAlpha(a);

    public void BringToFront() => View.BringToFront();

    public void SetPositionZ(float z) => View.SetPositionZ(z);

    public Transform? GetBody() => View.GetBody();

    public void SyncShadowPosition(Vector3 position) => View.SyncShadowPosition(position);

    public IEnumerator WaitAttackAnimation() => View.WaitAttackAnimation();

    /// <summary>Waits for a frame of the clip that plays, or for its end.</summary>
    public IEnumerator WaitAnimation(int frameCount = KinemoraExtensions.LastFrame) => View.WaitAnimation(frameCount: frameCount);

    public IEnumerator ActionAttack(Dir dir, Vector3 pos)
    {
        PlayAttack(dir);
        yield return WaitAnimation();
        // Moves the character in the world, and the sprite with it, only once the clip is over.
        // Loc stays as it was.
        Position = pos;
        PlayWalk(dir);
    }

    public IEnumerator ActionSkill(Dir dir)
    {
        PlaySkill(dir);
        yield return WaitAnimation();
        PlayWalk(dir);
    }

    public IEnumerator ActionReflectionSkill(Dir dir)
    {
        PlaySkill(dir);
        yield return WaitAnimation();
        // Asked after the clip, so that it goes by the status that holds by then. A sleeper whose
        // skill pose was played lies down again instead of walking.
        if (IsStatusSleepFamily())
        {
            PlaySleep();
        }
        else
        {
            PlayWalk(dir);
        }
    }

    public IEnumerator ActionDamage(Dir dir, bool isWakeUpDeepSleep) => ActionDamage(dir, dir, isWakeUpDeepSleep);

    /// <summary>Flinches. Pain ends sleep, but deep sleep only if asked for.</summary>
    public IEnumerator ActionDamage(Dir damageDir, Dir walkDir, bool isWakeUpDeepSleep)
    {
        // Ending a sleep has OnStatusRemoved start the walk, so the removals come before the
        // flinch; the other way round, the walk would replace it.
        RemoveStatus(StatusType.LightSleep);
        RemoveStatus(StatusType.Sleep);
        if (isWakeUpDeepSleep)
        {
            RemoveStatus(StatusType.DeepSleep);
        }

        // PlayDamage asks for sleep itself. Whoever has just been woken flinches towards
        // damageDir, and a deep sleeper who was left asleep flinches southwards.
        PlayDamage(damageDir);
        yield return WaitAnimation();
        // Hp must be lowered before this is reached. An enemy with 10 hit points that took 12
        // stands at 0 and stays in the last frame of its flinch, so that a death can follow
        // without a step of walking between. The player goes on to the next pose even at 0.
        if (!View.IsPlayer && Hp < 1)
        {
            yield break;
        }

        // The other sleeps were removed before the clip, so deep sleep is the one to ask for. Here
        // walkDir goes unused and Dir stays at damageDir.
        if (IsStatus(StatusType.DeepSleep))
        {
            PlaySleep();
        }
        else
        {
            PlayWalk(walkDir);
        }
    }

    /// <summary>
    /// Dir is read when this is called, not when the routine runs, so turning the character in
    /// between does not change the flinch.
    /// </summary>
    public IEnumerator ActionDamageWithPopup(int damage, bool isCritical, bool isWakeUpDeepSleep, MainSystem sys) =>
        ActionDamageWithPopup(damage, isCritical, isWakeUpDeepSleep, Dir, Dir, sys);

    /// <summary>Flinches while the number jumps up over the character.</summary>
    public IEnumerator ActionDamageWithPopup(
        int damage, bool isCritical, bool isWakeUpDeepSleep, Dir damageDir, Dir walkDir, MainSystem sys)
    {
        // Runs beside the flinch and is not waited for; this routine ends with the flinch, whether
        // or not the number is still showing.
        sys.StartRoutine(EffectAnim.PopupDamageValue(this, damage, isCritical, sys));
        yield return ActionDamage(damageDir, walkDir, isWakeUpDeepSleep);
    }

    public IEnumerator ActionEat(Dir dir)
    {
        PlayEat();
        yield return WaitAnimation();
        PlayWalk(dir);
        // The walk has already resumed; this only holds the caller back a little longer.
        yield return new WaitForSeconds(0.3f);
    }

    public IEnumerator ActionDrink(Dir dir, bool dontRestoreEquipment)
    {
        PlayDrink();
        yield return WaitAnimation();
        // Happens whatever dontRestoreEquipment says; the flag only goes on to the view with the
        // walk.
        HideWeapon();
        PlayWalk(dir, dontRestoreEquipment);
    }

    public IEnumerator ActionRead(Dir dir)
    {
        PlayRead();
        yield return WaitAnimation();
        PlayWalk(dir);
    }

    public IEnumerator ActionDie(Action finishedCallback)
    {
        View.PlayDie0();
        yield return WaitAnimation();
        View.PlayDie1();
        yield return new WaitForSeconds(2);
        // Called two seconds after the second pose starts, and only if the routine runs to its
        // end. Stopping it earlier means that the callback is not called.
        finishedCallback();
    }

    public IEnumerator ActionSummon()
    {
        View.PlaySummon0();
        yield return WaitAnimation();
        // Not waited for, so the caller goes on as the second pose begins.
        View.PlaySummon1();
    }

    public IEnumerator ActionLevelUp()
    {
        PlayJoy1();
        View.ShowLevelUp();
        yield return WaitAnimation();
        yield return new WaitForSeconds(0.5f);
        PlayWalk();
    }

    public IEnumerator ActionTrip()
    {
        PlayTrip();
        yield return WaitAnimation();
        PlayWalk();
    }

    /// <summary>
    /// Unlike ActionDamage, it leaves deep sleep alone and chooses no pose after the flinch.
    /// </summary>
    public IEnumerator PlayOneShotDamage(Dir dir)
    {
        RemoveStatus(StatusType.LightSleep);
        RemoveStatus(StatusType.Sleep);
        PlayDamage(dir);
        yield return WaitAnimation();
    }

    /// <summary>Strikes the pose, and ends at the frame at which it takes effect.</summary>
    public IEnumerator StartSkill(int hitFrame)
    {
        PlaySkill(Dir);
        // Waits for hitFrame and not for the end of the clip. RestoreWalkAnimation can then wait
        // for the rest and bring back the walk.
        yield return WaitAnimation(hitFrame);
    }

    /// <inheritdoc cref="StartSkill"/>
    public IEnumerator StartAttack(int hitFrame)
    {
        PlayAttack();
        yield return WaitAnimation(hitFrame);
    }

    public IEnumerator PlayOneShotAttack()
    {
        PlayAttack();
        yield return WaitAnimation();
    }

    public IEnumerator PlayOneShotSkill(Dir dir)
    {
        PlaySkill(dir);
        yield return WaitAnimation();
    }

    public IEnumerator PlayOneShotJoy0()
    {
        PlayJoy0();
        yield return WaitAnimation();
    }

    public IEnumerator PlayOneShotExit()
    {
        PlayExit();
        yield return WaitAnimation();
    }

    public IEnumerator PlayOneShotKamae()
    {
        View.PlayKamae(Dir);
        yield return WaitAnimation();
    }

    /// <summary>
    /// A frame before the last cuts the clip short, since the walk replaces it there.
    /// </summary>
    public IEnumerator RestoreWalkAnimation(int toWaitFrameNo = KinemoraExtensions.LastFrame)
    {
        yield return WaitAnimation(toWaitFrameNo);
        PlayWalk();
    }

    public IEnumerator PlaybackWalkIfNot()
    {
        // Without this, a character that already walks would hold up the caller and have its walk
        // started afresh.
        if (View.IsWalking)
        {
            yield break;
        }

        yield return WaitAnimation();
        PlayWalk();
    }

    /// <summary>Tints the sprite until the tint is released.</summary>
    public IEnumerator Fade(float duration, Color colour, float fromAlpha, float toAlpha) =>
        View.Fade(duration, colour, fromAlpha, toAlpha);

    /// <inheritdoc cref="Fade"/>
    public IEnumerator FadeEase(EaseType easeType, float duration, Color colour, float fromAlpha, float toAlpha) =>
        View.FadeEase(easeType, duration, colour, fromAlpha, toAlpha);

    /// <inheritdoc cref="Fade"/>
    public IEnumerator FadeWhite(float duration) => View.FadeWhite(duration, 0, 1);

    /// <summary>
    /// Needed after Fade, FadeEase or FadeWhite, whose tint outlasts them; FadeWhite, for one, ends
    /// at an alpha of 1.
    /// </summary>
    public void ReleaseColorBlendOverwrite() => View.ReleaseColorBlendOverwrite();

    /// <summary>Pulses until the caller stops it.</summary>
    public IEnumerator Morph() => View.Morph();

    public void SetMorphSleed(float speed) => View.SetMorphSpeed(speed);

    public IEnumerator EffectExit(MainSystem sys) => View.EffectExit(sys);

    public IEnumerator EffectRevive(MainSystem sys) => View.EffectRevive(sys);
}
