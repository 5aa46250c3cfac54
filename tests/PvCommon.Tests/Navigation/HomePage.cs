namespace PvCommon.Tests.Navigation;

/// <summary>Is shown again when its group is entered anew.</summary>
internal sealed class HomePage : TestPage;
