namespace Pelvane.Gloamvale;

/// <summary>Finds the pictures of actors. An actor that the settings don't know is an error.</summary>
public static class DramaActorDisplayExtensions
{
    /// <summary>The path of the portrait below the folder of the story scenes. Whoever has no such portrait shows the first one.</summary>
    public static string GetPortraitPath(this DramaActorDisplay actorDisplay, GameSettingMasterDrama setting) =>
        $"Actor/{GetActor(actorDisplay, setting).Id:D5}/{GetPortrait(actorDisplay, setting)?.Id ?? 1:D3}";

    /// <summary>The name of the expression, if the portrait has it.</summary>
    public static string? GetFacialPath(this DramaActorDisplay actorDisplay, GameSettingMasterDrama setting) =>
        GetPortrait(actorDisplay, setting)?.FacialTypes?.FirstOrDefault(type => type.Id == actorDisplay.FacialId)?.Id.ToString("D2");

    private static Portrait? GetPortrait(DramaActorDisplay actorDisplay, GameSettingMasterDrama setting) =>
        GetActor(actorDisplay, setting).Portraits?.FirstOrDefault(portrait => portrait.Id == actorDisplay.PortraitId);

    private static DramaActor GetActor(DramaActorDisplay actorDisplay, GameSettingMasterDrama setting) =>
        setting.Actors?.FirstOrDefault(actor => actor.Id == actorDisplay.ActorId)
        ?? throw new KeyNotFoundException($"The settings of the story scenes have no actor {actorDisplay.ActorId}.");
}
