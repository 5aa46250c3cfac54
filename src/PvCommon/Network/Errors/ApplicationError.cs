namespace GeneratedCommon.Api;

/// <summary>A failure that the server has decided on.</summary>
[Record(Constructor = false), Fast]
public sealed partial class ApplicationError
{
    public ApplicationError(ApplicationErrorType type = 0, string? message = null, int? messageCode = null) =>
        (Type, Message, MessageCode) = (type, message, messageCode);

    [Field(0)] public ApplicationErrorType Type { get; set; }

    /// <summary>What the player reads.</summary>
    [Field(1)] public string? Message { get; set; }

    [Field(2)] public int? MessageCode { get; set; }

    public void Deconstruct(out ApplicationErrorType type, out string? message) => (type, message) = (Type, Message);
}
