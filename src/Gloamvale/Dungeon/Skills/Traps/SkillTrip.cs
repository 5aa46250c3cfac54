using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The player stumbles, and some of its things fly over the floor ahead.</summary>
public sealed class SkillTrip(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int ScatterFrame = 11;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender.Guard(AbilityType.NoEffectTrip, sys.Random))
        {
            yield return sys.MessageFormatWithWait(TermDefinition.DungeonPage.NotTripFormat, sender.Name);
            yield break;
        }

        var locs = CollectScatterLocs(sender.Loc, sender.Dir, Value1, sys);
        var items = sender.Trip(locs.Length, sys.Random);
        sys.Play(SoundEffects.PlayerTrip);
        if (items.Length == 0)
        {
            yield return sender.ActionTrip();
            yield break;
        }

        sender.PlayTrip();
        yield return sender.WaitAnimation(ScatterFrame);
        var flights = items.Zip(locs, (item, loc) => Scatter(sender, item, loc, sys)).ToArray();
        yield return sys.Parallel([.. flights, sender.RestoreWalkAnimation()]);
    }

    /// <summary>The free cells of a cone, nearest first. Walls don't end it.</summary>
    private static Loc[] CollectScatterLocs(Loc baseLoc, Dir front, int maxStep, MainSystem sys)
    {
        Dir[] dirs = [front, front.Anticlockwise(1), front.Clockwise(1)];
        List<Loc> cone = [];
        Loc[] next = [baseLoc.Forward(front)];
        for (var step = 1; step <= maxStep; step++)
        {
            cone.AddRange(next);
            next = [.. next.SelectMany(loc => dirs.Select(dir => loc.Forward(dir))).Distinct().Except(cone)];
        }

        return [.. cone.Where(sys.CanPlaceItem)];
    }

    /// <summary>The item lies on its new cell at once; only its picture still flies.</summary>
    private static IEnumerator Scatter(CharacterBase owner, DungeonItem item, Loc loc, MainSystem sys)
    {
        var fieldItem = FieldItemFactory.CreateWithDiscovered(item, owner.Loc, owner.IsBlindness, isChecked: false);
        fieldItem.Loc = loc;
        sys.AddFieldItem(fieldItem);
        return ItemFlight.Play(fieldItem, owner.Loc.ToPosition(), loc.ToPosition(), owner.Dir);
    }
}
