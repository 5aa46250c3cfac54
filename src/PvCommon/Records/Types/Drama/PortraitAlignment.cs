namespace GeneratedCommon.Drama;

/// <summary>Where a portrait stands in a scene.</summary>
[Fast]
public enum PortraitAlignment
{
    Right,
    Left,
    Center,
}
