/*
 * Lists the states of a character and finds the clip for each. The constructor calls FindClips,
 * which gets each state's clip name from GetClipName and stores the clip's number in an array
 * indexed by state; the Play methods read that array from then on. For states that play in eight
 * directions it holds the south clip, from which GetDirectionNo counts.
 */
namespace InGame;

public sealed partial class SSCharacter
{
    /// <summary>What the sprite was last asked to do.</summary>
    public enum SSCharacterState
    {
        /// <summary>
        /// These numbers index the array from FindClips, so they have to run from 0 without gaps. A
        /// new state takes the next number, and a name in GetClipName if it has a clip.
        /// </summary>
        None = 0,
        Walk = 1,
        Attack = 2,
        Skill = 3,
        Damage = 4,
        Eat = 5,
        Sleep = 6,
        Shoot = 7,
        Drink = 8,
        Read = 9,
        Wand = 10,
        Throw = 11,
        Die0 = 12,
        Die1 = 13,
        Joy0 = 14,
        Joy1 = 15,
        Exit = 16,
        Trip = 17,
        FreezeFalldownLast = 18,
        Kamae = 19,
        Summon0 = 20,
        Summon1 = 21,
        Stop = 22,
        SlashAttack = 23,
        Scratch = 24,
        Yawn = 25,
    }

    /// <summary>
    /// None and Stop have no clip. FreezeFalldownLast shares the clip of Trip and enters it at a
    /// late frame.
    /// </summary>
    private static string? GetClipName(SSCharacterState state) => state switch
    {
        SSCharacterState.Walk => "walk_0",
        SSCharacterState.Attack or SSCharacterState.Wand or SSCharacterState.Throw => "attack_0",
        SSCharacterState.Skill => "skil_0",
        SSCharacterState.Damage => "damage_0",
        SSCharacterState.Eat => "eat_0",
        SSCharacterState.Sleep => "sleep_0",
        SSCharacterState.Shoot => "shoot_0",
        SSCharacterState.Drink => "drink_0",
        SSCharacterState.Read => "read_0",
        SSCharacterState.Die0 => "die_0",
        SSCharacterState.Die1 => "die_1",
        SSCharacterState.Joy0 => "joy_0",
        SSCharacterState.Joy1 => "joy_1",
        SSCharacterState.Exit => "exit_0",
        SSCharacterState.Trip or SSCharacterState.FreezeFalldownLast => "falldown_0",
        SSCharacterState.Kamae => "kamae_0",
        SSCharacterState.Summon0 => "summon_0",
        SSCharacterState.Summon1 => "summon_1",
        SSCharacterState.SlashAttack => "slash_0",
        SSCharacterState.Scratch => "scratch_0",
        SSCharacterState.Yawn => "yawn_0",
        _ => null,
    };

    /// <summary>The clip of each state by its number, or -1 where the sprite has none.</summary>
    private static int[] FindClips(KinemoraRoot root)
    {
        var clips = Array.ConvertAll(
            Enum.GetValues<SSCharacterState>(), state => GetClipName(state) is { } name ? root.FindClip(name) : Missing);
        // The clip goes by either of two spellings; the second is tried when the sprite lacks the
        // first.
        if (clips[(int)SSCharacterState.Skill] == Missing)
        {
            clips[(int)SSCharacterState.Skill] = root.FindClip("skill_0");
        }

        return clips;
    }
}
