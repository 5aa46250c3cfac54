/*
 * Numbers the kinds of DramaAction; the action classes pass these values to Kind, so renumbering a
 * member changes its class's discriminator. The values 9, 15 to 19 and 23 to 29 are free.
 */
namespace Pelvane.Gloamvale;

public enum DramaActionType
{
    ShowActor = 1,
    HideActor = 2,
    EffectActor = 3,
    EffectDisplay = 4,
    MessageWindow = 5,
    EffectMessageWindow = 6,
    BackgroundColor = 7,
    BackgroundImage = 8,
    PlayMusic = 10,
    StopMusic = 11,
    PlaySoundEffect = 12,
    StopSoundEffect = 13,
    StopAllSoundEffects = 14,
    Exit = 20,
    LoadSection = 21,
    BranchSection = 22,
    ShowNarration = 30,
}
