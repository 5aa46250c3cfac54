namespace GeneratedCommon.Drama;

/// <summary>How an actor's portrait enters or leaves a scene.</summary>
[Fast]
public enum ActorAnimation
{
    None,
    Fade,
    Slide,
}
