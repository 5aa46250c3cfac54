namespace Pelvane.Gloamvale;

/// <summary>Finds the pictures of actors. Their paths count from the folder of the story scenes.</summary>
public static class DramaActorDisplayExtensions
{
    /// <summary>The template of a portrait; the first one where the actor has no such portrait.</summary>
    public static string GetPortraitPath(this DramaActorDisplay display, GameSettingMasterDrama setting) =>
        $"Actor/{display.ActorId:D5}/{display.FindPortrait(setting)?.Id ?? 1:D3}";

    /// <summary>The state of the portrait that shows the face, or null when the actor has no such face.</summary>
    public static string? GetFacialPath(this DramaActorDisplay display, GameSettingMasterDrama setting) =>
        display.FindPortrait(setting)?.FacialTypes?.FirstOrDefault(face => face.Id == display.FacialId)?.Id.ToString("D2");

    private static Portrait? FindPortrait(this DramaActorDisplay display, GameSettingMasterDrama setting)
    {
        var actor = setting.Actors?.FirstOrDefault(actor => actor.Id == display.ActorId)
            ?? throw new ArgumentException($"Nobody among the actors of the story scenes has the id {display.ActorId}.", nameof(display));
        return actor.Portraits?.FirstOrDefault(portrait => portrait.Id == display.PortraitId);
    }
}
