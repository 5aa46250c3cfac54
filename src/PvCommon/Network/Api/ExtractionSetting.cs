namespace GeneratedCommon.Api;

/// <summary>Pairs a method of the server with a member of its JSON.</summary>
public sealed class ExtractionSetting
{
    public string? MethodName { get; set; }

    public string? JsonKey { get; set; }
}
