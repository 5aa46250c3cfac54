/*
 * Checks one story scene at a time, each of its versions by itself. Run first collects the names
 * of a version's sections, then checks every action against them and against the actors in the
 * setting, and at last looks for sounds that never stop. Mistakes are noted at the line of the row
 * concerned, which must be in places.
 */
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds what would end a story scene early, or leave the reader stuck in it.</summary>
internal sealed class SceneChecks(GameSettingMasterDrama setting, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run(Drama scene)
    {
        if (!scene.Librettos.Any(static libretto => libretto.CharacterMasterId is null))
        {
            Add(scene, "librettos", "one version has to be for every character: leave out its character_master_id");
        }

        foreach (var libretto in scene.Librettos)
        {
            Run(libretto);
        }
    }

    private void Run(DramaLibretto libretto)
    {
        // All names are gathered before any action is checked, since a section may jump to one
        // further down. Each version starts afresh, so names only have to differ within it.
        var names = new HashSet<string?>();
        foreach (var section in libretto.Sections)
        {
            if (string.IsNullOrEmpty(section.Identifier))
            {
                Add(section, "identifier", "every section needs a name");
            }
            else if (!names.Add(section.Identifier))
            {
                Add(section, "identifier", $"another section of this scene is called '{section.Identifier}' too");
            }
        }

        foreach (var section in libretto.Sections)
        {
            foreach (var action in section.Actions ?? [])
            {
                Check(action, section, names);
            }
        }

        CheckLoops(libretto);
    }

    private void CheckLoops(DramaLibretto libretto)
    {
        // Puts the actions of all sections in one row in written order, so that a loop in one
        // section can be matched with its stop in a later one.
        var actions = libretto.Sections.SelectMany(static section => section.Actions ?? []).ToList();
        foreach (var loop in actions.OfType<DramaActionPlaySoundEffect>().Where(static sound => sound.LoopCount == 0))
        {
            // Searches from the loop onwards in written order, not along jumps, so a stop written
            // before the loop doesn't count. Either a stop for all sounds or one with the same
            // name will do.
            if (!actions.SkipWhile(action => action != loop).Any(action => action is DramaActionStopAllSoundEffects || (action as DramaActionStopSoundEffect)?.Name == loop.Name))
            {
                Add(loop, "loop_count", $"'{loop.Name}' would never end: stop it in a later section");
            }
        }
    }

    private void Check(DramaAction action, DramaSection section, HashSet<string?> names)
    {
        switch (action)
        {
            case DramaActionShowActor { Actor: var actor }:
                Check(actor);
                break;
            case DramaActionEffectActor { Actor: var actor }:
                Check(actor);
                break;
            case DramaActionLoadSection load:
                NeedSection(load, load.SectionIdentifier);
                break;
            // Has to stand before the general case, which would take an empty choice and find
            // nothing wrong with it.
            case DramaActionBranchSection { Items: [] }:
                Add(action, "items", "a choice needs something to choose");
                break;
            case DramaActionBranchSection branch:
                foreach (var item in branch.Items)
                {
                    NeedSection(item, item.SectionIdentifier);
                }

                break;
            case DramaActionShowNarration { Messages: [] }:
                Add(action, "messages", "a narration needs a text");
                break;
        }

        // An exit written beside a narration would start together with it, so the jump, choice or
        // exit must be the only action, with nobody talking. Actions can't be null here, as this
        // action came from it.
        if (action is DramaActionLoadSection or DramaActionBranchSection or DramaActionExit && (section.Actions!.Length > 1 || section.TalkActor is not null))
        {
            Add(action, "discriminator", "this needs a section of its own, since all that happens in a section starts at once");
        }

        void NeedSection(object row, string name)
        {
            if (!names.Contains(name))
            {
                Add(row, "section_identifier", $"this scene has no section '{name}'");
            }
        }
    }

    private void Check(DramaActorDisplay display)
    {
        // An actor who isn't in the setting yields an empty list, and so is reported as lacking
        // the portrait.
        var portraits = setting.Actors?.FirstOrDefault(actor => actor.Id == display.ActorId)?.Portraits ?? [];
        // Faces belong to a portrait, so the face is only looked up once the portrait is found. A
        // portrait without a list of faces has none that fits.
        if (Array.Find(portraits, portrait => portrait.Id == display.PortraitId) is not { } portrait)
        {
            Add(display, "portrait_id", $"this actor has no portrait {display.PortraitId}");
        }
        else if (portrait.FacialTypes?.Any(face => face.Id == display.FacialId) != true)
        {
            Add(display, "facial_id", $"this portrait has no face {display.FacialId}");
        }
    }

    private void Add(object row, string key, string message) => mistakes.Add(places[row], key, message);
}
