namespace Pelvane.Gloamvale;

public sealed record StandingsDialogModel(string Title, StandingContentModel[] ContentModels);
