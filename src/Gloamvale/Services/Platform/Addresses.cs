namespace Pelvane.Gloamvale;

/// <summary>
/// Where a publisher can be reached. Each is a runtime option of the program, such as "Gloamvale.SupportMail" in its
/// runtimeconfig.json, and null without one.
/// </summary>
public static class Addresses
{
    public static string? SupportMail => Read(nameof(SupportMail));

    public static string? StorePage => Read(nameof(StorePage));

    public static string? DevServer => Read(nameof(DevServer));

    public static string? TestServer => Read(nameof(TestServer));

    private static string? Read(string name) => AppContext.GetData($"Gloamvale.{name}") is string { Length: > 0 } address ? address : null;
}
