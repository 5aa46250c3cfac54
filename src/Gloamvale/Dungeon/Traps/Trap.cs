/*
 * Joins a trap's master data with the skill that it sets off. The skill is created once with the
 * trap, and Use and IsMoveNextFloorRequested both go to that same object. FieldTrap places a trap
 * on the floor and passes the kind flags on.
 */
using System.Collections;

namespace InGame;

/// <summary>A kind of trap with its skill.</summary>
public sealed class Trap(TrapMaster master)
{
    private readonly SkillBase _skill =
        SkillFactory.Create(master.Skill, new SkillOwner(SkillOwnerType.Trap, master.SkillId, null, null, master));

    public int MasterId => master.Id;

    public string Name => master.Name;

    public string Desc => master.Description;

    /// <summary>In percent.</summary>
    public int FireProbability => master.FireProbability;

    /// <summary>How often it breaks once it has fired, in percent.</summary>
    public int FailureProbability => master.FailureProbability;

    public string ImageName => master.ImageName;

    /// <summary>
    /// The kind is read from the image name by an exact, case-sensitive match, here and in the
    /// flags below. Renaming an image in the master data therefore changes how the trap is treated.
    /// </summary>
    public bool IsSpike => ImageName == "spike";

    public bool IsMine => ImageName == "mine";

    public bool IsPit => ImageName == "pit";

    public bool IsAlerm => ImageName == "alerm";

    public bool IsDeepSleep => ImageName == "sleep";

    public bool IsHunger => ImageName == "hunger";

    public bool IsRust => ImageName == "rust";

    public bool IsMold => ImageName == "mold";

    public bool IsBlindness => ImageName == "blindness";

    public bool IsShadowbind => ImageName == "shadowbind";

    public bool IsMoveNextFloorRequested => _skill.IsMoveNextFloorRequested;

    public IEnumerator Use(CharacterBase sender, MainSystem sys) => _skill.Use(sender, sys);
}
