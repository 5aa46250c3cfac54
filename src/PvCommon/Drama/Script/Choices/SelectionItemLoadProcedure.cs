namespace Pelvane.Drama;

/// <summary>An answer that says where the next <see cref="InstructionLoadProcedure"/> without a name leads.</summary>
public sealed record SelectionItemLoadProcedure(string ElementName, string? ProcedureName, int? Id = null) : SelectionItem(ElementName, Id);
