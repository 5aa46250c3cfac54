using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The effects that play once over a cell or a character.</summary>
public static class SSEffect
{
    private const float PoisonSpeed = 1.6f;

    public static IEnumerator Smoke(Loc loc) => Smoke(loc.ToPosition());

    public static IEnumerator Smoke(Vector3 position) => Effect("smoke", position);

    public static IEnumerator SmokeSleep(IEffectTarget target) => Effect("smoke_sleep", target);

    public static IEnumerator SmokeMold(IEffectTarget target) => Effect("smoke_mold", target);

    public static IEnumerator SmokeRust(IEffectTarget target) => Effect("smoke_rust", target);

    public static IEnumerator SmokeRust(Vector3 position) => Effect("smoke_rust", position);

    public static IEnumerator Heal(IEffectTarget target) => Effect("heal", target);

    public static IEnumerator HitMagic(Vector3 position) => Effect("hit_magic", position);

    public static IEnumerator HitPotion(Vector3 position) => Effect("hit_portion", position);

    public static IEnumerator EffectBlast(Loc loc) => Effect("explosion", loc.ToPosition());

    public static IEnumerator MaouSlash(Vector3 position) => Effect("maouslash", position);

    public static IEnumerator MaoubeamCharge(Vector3 position, float z) => Effect("maoubeam_charge", position, z);

    public static IEnumerator Lightning(Vector3 position) => Effect("lightning", position);

    public static IEnumerator Lightning2(Vector3 position) => Effect("lightning2", position);

    public static IEnumerator Curse(IEffectTarget target) => Effect("curse", target);

    public static IEnumerator Blindness(IEffectTarget target) => Effect("blindness", target);

    public static IEnumerator Rise(Vector3 position) => Effect("rise", position);

    public static IEnumerator Rise(IEffectTarget target) => Effect("rise", target);

    public static IEnumerator Lower(IEffectTarget target) => Effect("lower", target);

    public static IEnumerator Confusion(IEffectTarget target) => Effect("confusion", target);

    public static IEnumerator Seal(IEffectTarget target) => Effect("seal", target);

    public static IEnumerator DeepSleep(IEffectTarget target) => Effect("sleep", target);

    public static IEnumerator Adversity(IEffectTarget target) => Effect("updown", target);

    public static IEnumerator Invincible(IEffectTarget target) => Effect("invincible", target);

    public static IEnumerator Capture(IEffectTarget target) => Effect("capture", target);

    public static IEnumerator TimeBomb(IEffectTarget target) => Effect("destruct", target);

    public static IEnumerator Exit(Vector3 position, float z) => Effect("exit", position, z);

    public static SSEffectObject GetCurse(IEffectTarget target) => Get("curse", GetEffectPosition(target));

    public static SSEffectObject GetHeal(IEffectTarget target) => Get("heal", GetEffectPosition(target));

    public static SSEffectObject GetFire(IEffectTarget target, int level) =>
        Get(level == 0 ? "fire" : "fire2", GetEffectPosition(target, isCellPosition: true));

    public static SSEffectObject GetIce(IEffectTarget target) => Get("ice", GetEffectPosition(target, isCellPosition: true));

    public static SSEffectObject GetGravityBall(Vector3 position) => Get("gravityball", position);

    public static SSEffectObject GetLightning(Vector3 position) => Get("lightning", position);

    public static SSEffectObject GetLightning2(Vector3 position) => Get("lightning2", position);

    public static SSEffectObject GetRemover(Vector3 position) => Get("remover", position);

    public static SSEffectObject GetReplacement(Vector3 position) => Get("replacement", position);

    public static SSEffectObject GetExchange(Vector3 position) => Get("exchange", position);

    public static SSEffectObject GetCrystalHardSlash(Vector3 position, int effectType) =>
        Get(GetVariant("hardslash", effectType, variants: 4), position);

    public static QuarnObject GetCrystalWideSlash(Vector3 position, int effectType) =>
        GetEffectQuarnObject(GetVariant("wideslash", effectType, variants: 3), position);

    public static QuarnObject GetGravityBallQuarnObject(Vector3 position) => GetEffectQuarnObject("gravityball", position);

    public static QuarnObject GetFireQuarnObject(Vector3 position) => GetEffectQuarnObject("fire", position);

    public static QuarnObject GetIceballQuarnObject(Vector3 position) => GetEffectQuarnObject("iceball", position);

    public static QuarnObject GetEnemyCrystalQuarnObject(Vector3 position) => GetEffectQuarnObject("monstorcrystal", position);

    /// <summary>Makes an effect before everything else on the floor. Whoever asks for it also destroys it.</summary>
    public static QuarnObject GetEffectQuarnObject(string effectName, Vector3 position) =>
        Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetEffect(effectName), Utils.SubstituteZ(position, 0));

    /// <summary>Plays an effect to its end.</summary>
    /// <param name="effectName">Without a name nothing happens.</param>
    /// <param name="position">Where it stands.</param>
    /// <param name="z">Its depth; without one it stands before everything else.</param>
    /// <param name="speedRate">0 for the effect's own speed.</param>
    public static IEnumerator Effect(string effectName, Vector3 position, float? z = null, float speedRate = 0)
    {
        if (effectName.Length == 0)
        {
            yield break;
        }

        using var effect = Get(effectName, position);
        if (z is not null)
        {
            effect.SetPositionZ(z.Value);
        }

        effect.Play(speed: speedRate);
        yield return effect.WaitAnimation();
    }

    /// <summary>An explosion over a cell and all open cells around it.</summary>
    public static IEnumerator Blast(Loc src, IEffectHost sys) =>
        sys.Parallel([.. src.Neighbors().Where(loc => !sys.IsWallCell(loc)).Append(src).Select(EffectBlast)]);

    public static IEnumerator PersistentPoison(IEffectTarget target) => Effect("poison", GetEffectPosition(target), speedRate: PoisonSpeed);

    /// <param name="target">Over whom the effect appears.</param>
    /// <param name="isCellPosition">Whether it stands on the floor instead of on the sprite.</param>
    public static Vector3 GetEffectPosition(IEffectTarget target, bool isCellPosition = false)
    {
        if (!target.IsQuad)
        {
            return isCellPosition ? target.Position : target.ActualPosition;
        }

        var half = Config.ActualMapChipSize / 2;
        return target.Position + new Vector3(half, -half, 0);
    }

    private static IEnumerator Effect(string effectName, IEffectTarget target) => Effect(effectName, GetEffectPosition(target));

    private static SSEffectObject Get(string effectName, Vector3 position) => new(GetEffectQuarnObject(effectName, position));

    private static string GetVariant(string effectName, int effectType, int variants) =>
        Math.Clamp(effectType, 1, variants) is var variant and > 1 ? $"{effectName}{variant}" : effectName;
}
