using TaskNavigation.Behaviours;

namespace PvCommon.Tests.Navigation;

internal sealed class RanchPage : TestPage, INonrecyclablePage;
