namespace Pelvane.Drama;

/// <summary>A choice: what the reader picks, and where it leads.</summary>
public sealed record SelectionItem(string ElementName, string ProcedureName);
